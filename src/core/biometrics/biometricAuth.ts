import { t } from '@/i18n/i18n';
import { biometrics } from '@/platform/biometrics';

export const isBiometricAuthAvailable = (): Promise<boolean> =>
  biometrics.isAvailable().catch(() => false);

/** Shows the system prompt. Rejects when the device can't show it. */
export const callBiometricAuth = () =>
  biometrics.authenticate({ title: t('label.authenticate_to_continue'), cancel: 'Cancel' });
