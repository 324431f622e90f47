import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { offline } from '@/design-system/images/illustrations/offline';
import { Picture } from '@/design-system/images/Picture';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { onRefresh: () => void; isRefreshing: boolean };

export function NetworkStatusInfo({ onRefresh, isRefreshing }: Props) {
  const { t } = useTranslation();
  const { themedStyles, tokens } = useBaseThemedStyles('NetworkStatusInfo', ({ colors }) =>
    StyleSheet.create({
      content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 8 },
      picture: { width: 220, marginBottom: 16 },
      refresh: {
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
      <Picture source={offline} style={themedStyles.picture} />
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
          <Typography variant="labelLarge" appearance="onAccent">
            {t('label.refresh')}
          </Typography>
        )}
      </Pressable>
    </View>
  );
}
