import { NoticeSheet, type NoticeSheetProps } from '@/components/sheets/NoticeSheet/NoticeSheet';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';

type Look = Pick<NoticeSheetProps, 'icon' | 'color' | 'minHeight'> & {
  title: TranslationKey;
  body: TranslationKey;
  button: TranslationKey;
};

const NOTICES = {
  done: {
    icon: IconEnum.Check,
    color: 'green',
    minHeight: 0.35,
    title: 'Communication.Punch_recorded',
    body: 'mobile.punch.success',
    button: 'label.done',
  },
  /** Another app has faked the position. */
  fakeGps: {
    icon: IconEnum.TriangleExclamation,
    color: 'red',
    minHeight: 0.4,
    title: 'communcation.location_out_of_range',
    body: 'description.disable_any_apps_that_can_change_your_location.',
    button: 'action.ok',
  },
  outOfRange: {
    icon: IconEnum.LocationDot,
    color: 'yellow',
    minHeight: 0.38,
    title: 'label.out_of_range',
    body: 'communcation.out_of_range_description',
    button: 'action.ok',
  },
} satisfies Record<string, Look>;

type Props = { notice: keyof typeof NOTICES; isVisible: boolean; onClose: () => void };

/** Says how a punch ended, when the employee has nothing left to do but close the sheet. */
export function PunchNoticeSheet({ notice, isVisible, onClose }: Props) {
  const { t } = useTranslation();
  const { title, body, button, ...look } = NOTICES[notice];
  return (
    <NoticeSheet
      {...look}
      visible={isVisible}
      title={t(title)}
      body={t(body)}
      isClosable={false}
      onDismiss={onClose}
    >
      <Button text={t(button)} onPress={onClose} />
    </NoticeSheet>
  );
}
