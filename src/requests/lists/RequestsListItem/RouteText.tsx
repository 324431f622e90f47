import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { direction } from '@/platform/direction';
import { getTextMarks } from '@/utils/keepLeftToRight';

type Props = { from?: string | null; to: string; isThereAndBack: boolean };

/** "RUH → DXB" within a line of text, whose size and colour it takes. */
export function RouteText({ from, to, isThereAndBack }: Props) {
  // A glyph within a text can't be mirrored, so the other arrow stands in. The marks keep the
  // places on either side of it, also when both are in Latin letters.
  const { start } = getTextMarks();
  const onward = direction.isRTL ? IconEnum.ArrowLeft : IconEnum.ArrowRight;
  return (
    <Typography variant={null} appearance={null}>
      {from ? `${start}${from}${start}  ` : start}
      <Icon
        icon={isThereAndBack ? IconEnum.ArrowRightArrowLeft : onward}
        size={0}
        appearance={null}
      />
      {`${start}  ${to}`}
    </Typography>
  );
}
