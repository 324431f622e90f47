import { ActivityIndicator, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { offline } from '@/design-system/images/illustrations/offline';
import { Picture } from '@/design-system/images/Picture';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { onRefresh: () => void; isRefreshing: boolean };

export function NetworkStatusInfo({ onRefresh, isRefreshing }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { themedStyles, tokens } = useBaseThemedStyles('NetworkStatusInfo', ({ colors }) =>
    StyleSheet.create({
      content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 8 },
      picture: { flexShrink: 1, justifyContent: 'center' },
      refresh: {
        flexDirection: 'row',
        gap: 8,
        minWidth: 132,
        height: 44,
        marginTop: 20,
        paddingHorizontal: 20,
        borderRadius: 12,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.sys.bg.accent,
      },
    }),
  );
  return (
    <View style={themedStyles.content}>
      <View style={[themedStyles.picture, { width, height: width + 100 }]}>
        <Picture source={offline} style={{ width }} />
      </View>
      <Typography variant="titleLarge" align="center">
        {t('system_error.no_connection')}
      </Typography>
      <Typography variant="bodyLarge" appearance="secondary" align="center">
        {t('system_error.no_internet_description')}
      </Typography>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('label.refresh')}
        accessibilityState={{ busy: isRefreshing }}
        onPress={onRefresh}
        style={themedStyles.refresh}
      >
        {isRefreshing ? (
          <ActivityIndicator color={tokens.colors.sys.icon.onAccent} />
        ) : (
          <>
            <Icon icon={IconEnum.ArrowsRotate} size={5} appearance="onAccent" />
            <Typography variant="labelLarge" appearance="onAccent">
              {t('label.refresh')}
            </Typography>
          </>
        )}
      </Pressable>
    </View>
  );
}
