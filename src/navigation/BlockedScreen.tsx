import { StyleSheet, View } from 'react-native';
import { type BlockType, useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { signOut } from '@/data/session/signOut';
import { Button } from '@/design-system/Button/Button';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';

const TEXTS: Record<BlockType, [title: TranslationKey, description: TranslationKey]> = {
  pending_device: ['mobile.pending_approval.header', 'mobile.pending_approval.description'],
  device_used_by_another_employee: [
    'mobile.device_linked_other_account.header',
    'mobile.device_linked_other_account.description',
  ],
  create_registration_request: [
    'mobile.attendance_blocked.blocked_header',
    'mobile.attendance_blocked.blocked_description',
  ],
};

/** All that a person sees on a device that the service refuses. */
export function BlockedScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const blockType = useDeviceBindingStore((state) => state.blockType);
  const [title, description] = TEXTS[blockType ?? 'create_registration_request'];
  const { themedStyles } = useBaseThemedStyles('BlockedScreen', ({ colors }) =>
    StyleSheet.create({
      screen: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        padding: 24,
        gap: 12,
        backgroundColor: colors.sys.bg.primary,
      },
    }),
  );
  return (
    <View style={themedStyles.screen}>
      <Typography variant="titleLarge" align="center">
        {t(title)}
      </Typography>
      <Typography appearance="secondary" align="center">
        {t(description)}
      </Typography>
      <Button text={t('logout')} onPress={() => void dispatch(signOut())} />
    </View>
  );
}
