/*
 * Draws a period as two boxes with an arrow between them, or as a single box when the caller says
 * it is one day. Each box shows the day number above month and year, or '--' for a date it can't
 * show.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';

type Day = string | null | undefined;

type Props = {
  from: Day;
  /**
   * Ignored when isOneDay is set; the two dates are not compared here.
   */
  to: Day;
  /** The period begins and ends on the same day, which is then shown once. */
  isOneDay?: boolean;
  /**
   * A dayjs pattern for the lower text; the upper one is fixed to 'DD'.
   */
  monthFormat?: string;
};

/** The first and the last day of a period. */
export function DateBoxes({ from, to, isOneDay = false, monthFormat = 'MMM, YYYY' }: Props) {
  return (
    <View style={styles.row}>
      <DateBox day={from} monthFormat={monthFormat} />
      {isOneDay ? null : (
        <>
          <Picture
            source={images.rightArrow}
            size={20}
            style={isLocaleIsAR() && layoutSharedStyles.flipX}
          />
          <DateBox day={to} monthFormat={monthFormat} />
        </>
      )}
    </View>
  );
}

function DateBox({ day, monthFormat }: { day: Day; monthFormat: string }) {
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  // The check for a missing day matters: dayjs(undefined) is the current time, so the box would
  // show today.
  const date = day ? dayjs(day) : undefined;
  const isKnown = date?.isValid() ?? false;
  // With the default format, '2024-03-05' gives '05' above 'Mar, 2024'; an unreadable text fails
  // isValid and gives '--' alone.
  return (
    <View style={[styles.box, { borderColor: theme.BORDER }]}>
      <CustomText text={isKnown ? date?.format('DD') : '--'} style={text.textBold16Black} />
      {isKnown ? (
        <CustomText text={date?.format(monthFormat)} style={text.textRegular14Gray500} />
      ) : null}
    </View>
  );
}

/**
 * Two boxes of 40% leave a fifth of the row for the arrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '40%',
    minHeight: 64,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
});
