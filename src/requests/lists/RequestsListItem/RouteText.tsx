import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { direction } from '@/platform/direction';
import { getTextMarks } from '@/utils/keepLeftToRight';

type Props = { from?: string | null; to: string; isThereAndBack: boolean };

/** Shows "RUH → DXB" in a line of text, in the line's size and colour. */
export function RouteText({ from, to, isThereAndBack }: Props) {
  // An icon in a text can't be mirrored, so a right-to-left text uses the opposite arrow. The marks
  // keep the places on their sides of the arrow, even if both are in Latin letters.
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
