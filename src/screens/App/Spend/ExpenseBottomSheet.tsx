/*
 * Turns the given handlers into the options of a menu sheet, in a fixed order: scan, enter by
 * hand, pick an existing claim. The title, the visibility and the close handler pass through to
 * the sheet unchanged.
 */
import { MenuSheet } from '@/components/sheets/MenuSheet/MenuSheet';
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  title: string;
  isVisible: boolean;
  onClose: () => void;
  /** An option is shown only when its handler is given. */
  onScan?: () => void;
  onEnter: () => void;
  onSelectExisting?: () => void;
};

/** The ways to add an expense claim. */
export function ExpenseBottomSheet({ onScan, onEnter, onSelectExisting, ...sheet }: Props) {
  const { t } = useTranslation();
  // A handler that is left out makes its entry `undefined`, which the filter below removes. With
  // `onScan` and `onEnter` alone, two of the three entries remain.
  const options = [
    onScan && {
      icon: IconEnum.Camera,
      label: t('spend.action.scan_receipt'),
      badge: (
        <Badge
          iconLeading={IconEnum.WandMagicSparkles}
          text={t('spend.label.parsing_loader.mapping_info')}
        />
      ),
      onPress: onScan,
    },
    { icon: IconEnum.Pen, label: t('spend.action.enter_manually'), onPress: onEnter },
    onSelectExisting && {
      icon: IconEnum.FileCirclePlus,
      label: t('spend.action.ad_existing_expense'),
      onPress: onSelectExisting,
    },
  ];
  return (
    <MenuSheet isFixed {...sheet} options={options.filter((option) => option !== undefined)} />
  );
}
