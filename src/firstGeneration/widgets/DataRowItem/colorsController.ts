import { appColors } from '@/design-system/palette/appColors';

type PillColors = { titleColor: string; backgroundColor: string };

const pill = (titleColor: string, backgroundColor: string): PillColors => ({
  titleColor,
  backgroundColor,
});

const GOOD = pill(appColors.Success700, appColors.Success50);

const COLORS: ReadonlyMap<string, PillColors> = new Map([
  ['active', GOOD],
  ['returned', GOOD],
  ['closed', GOOD],
  ['inactive', pill(appColors.Error700, appColors.Error50)],
  ['allocated', pill(appColors.PRIMARY700, appColors.PRIMARY50)],
  ['pending', pill(appColors.Warning700, appColors.Warning50)],
  // Salary components only show the colour and no text, so both colours are equal.
  ['basic salary', pill(appColors.PRIMARY700, appColors.PRIMARY700)],
  ['food', pill(appColors.Error500, appColors.Error500)],
  ['transportation', pill(appColors.Error500, appColors.Error500)],
]);

const OTHER = pill(appColors.GRAY100, appColors.GRAY700);

/** The colours for a status of first-generation records. Upper and lower case don't matter. */
export const colorsController = (key: string | null | undefined): PillColors =>
  COLORS.get(key?.toLowerCase() ?? '') ?? OTHER;
