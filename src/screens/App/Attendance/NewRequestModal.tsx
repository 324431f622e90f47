import { Pressable, StyleSheet, View } from 'react-native';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import type { RequestTypeChoice } from '@/data/requests/TEAM_REQUEST_DATA';
import { drawings } from '@/design-system/images/drawings';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  showRequests: boolean;
  requestTypes: readonly RequestTypeChoice[];
  onPressRequest: (kind: RequestTypeChoice) => void;
  onClose: () => void;
};

/** The kinds of request that fit a day. */
export function NewRequestModal({ showRequests, requestTypes, onPressRequest, onClose }: Props) {
  const { t, tText } = useTranslation();
  return (
    <PickerSheet
      isVisible={showRequests}
      icon={images.request_icon}
      title={t('new_request')}
      onClose={onClose}
    >
      <View style={styles.grid}>
        {requestTypes.map((kind) => (
          <Pressable
            key={kind.label}
            role="button"
            onPress={() => onPressRequest(kind)}
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          >
            <Picture source={drawings[kind.icon]} size={24} />
            <Typography variant="labelSmall" align="center" numberOfLines={1}>
              {tText(kind.label).trim()}
            </Typography>
          </Pressable>
        ))}
        {requestTypes.length === 0 ? (
          <Typography appearance="secondary">{t('not_available')}</Typography>
        ) : null}
      </View>
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16 },
  tile: {
    width: '31.5%',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 4,
    paddingVertical: 20,
    borderWidth: 1,
    borderColor: appColors.GRAY200,
    borderRadius: 12,
    backgroundColor: appColors.GRAY50,
  },
  pressed: { backgroundColor: appColors.GRAY100 },
});
