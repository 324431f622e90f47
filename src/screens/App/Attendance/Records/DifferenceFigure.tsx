/*
 * Turns a signed number of minutes into a Figure with an explicit sign and a matching colour.
 */
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { writeSigned } from '@/utils/keepLeftToRight';
import { Figure } from './Figure';
import { writeMinutes } from './writeMinutes';

/** Worked minus scheduled minutes: green above zero, red below. */
export function DifferenceFigure({ minutes }: { minutes?: number | null }) {
  const { t } = useTranslation();
  // Zero, null and undefined all end here and show an uncoloured "--". Below, -90 gives "-", the
  // text for 90 minutes and red.
  if (!minutes) return <Figure label={t('difference')} />;
  return (
    <Figure
      label={t('difference')}
      value={writeSigned(minutes > 0 ? '+' : '-', writeMinutes(Math.abs(minutes)))}
      color={minutes > 0 ? appColors.GREEN : appColors.RED}
    />
  );
}
