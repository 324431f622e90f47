import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { Figure } from './Figure';
import { writeMinutes } from './writeMinutes';

/** Worked minus scheduled minutes: green above zero, red below. */
export function DifferenceFigure({ minutes }: { minutes?: number | null }) {
  const { t } = useTranslation();
  if (!minutes) return <Figure label={t('difference')} />;
  const sign = minutes > 0 ? '+' : '-';
  return (
    <Figure
      label={t('difference')}
      value={`${sign}${writeMinutes(Math.abs(minutes))}`}
      color={minutes > 0 ? appColors.GREEN : appColors.RED}
    />
  );
}
