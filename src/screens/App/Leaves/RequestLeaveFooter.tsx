import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { useRequestLeave } from '@/data/leaves/useRequestLeave';
import { Button } from '@/design-system/Button/Button';
import { useTranslation } from '@/i18n/useTranslation';

/** The way to the next leave, for who may file one. */
export function RequestLeaveFooter({ userId }: { userId: number }) {
  const { t } = useTranslation();
  const requestLeave = useRequestLeave(userId);
  if (!requestLeave) return null;
  return (
    <SafeAreaKeyboardFooter>
      <Button variant="secondary" text={t('request_leave')} onPress={requestLeave} />
    </SafeAreaKeyboardFooter>
  );
}
