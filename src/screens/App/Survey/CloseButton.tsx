/*
 * The cross in the top bar of the survey screens; where it leads is decided by the `onPress` of
 * the caller.
 */
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

export function CloseButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <TopBarButton
      icon={IconEnum.Xmark}
      accessibilityLabel={t('label.close')}
      testID="close-survey-icon"
      onPress={onPress}
    />
  );
}
