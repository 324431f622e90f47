/*
 * A shared style sheet for screens, modals, boxes, attendance cards and empty lists. It is built
 * once, when the module loads, so the window size and text direction are those of that moment:
 * turning the phone or switching the language direction later doesn't change it. Sizes come in
 * three kinds: shares of the window through `w` and `h`, values passed through `normalize`, and
 * plain points.
 */
import { StyleSheet } from 'react-native';
import { direction } from '@/platform/direction';
import { appColors } from '../palette/appColors';
import { fontPresets } from '../text/fontPresets/fontPresets';
import { normalize } from '../text/normalize';
import { layoutPresets } from './layoutPresets';
import { h, w } from './screenShare';

/**
 * `as const` keeps the literal types 'row' and 'center'. Without it they would widen to `string`,
 * which the style types reject where this is spread.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
/**
 * Both sides go through the same `normalize` call, so the box stays square whatever that returns.
 * Spread it first when other keys are added, as `modalLoadView` does.
 */
const square = (side: number) => ({ width: normalize(side), height: normalize(side) });

/**
 * Entries with `start`, `paddingStart` or `borderTopStartRadius` follow the text direction by
 * themselves. An icon doesn't, which is why `chevronIcon` turns by 180 degrees in right-to-left
 * layouts. On a window 400 points wide, `drawer` is w(85) = 340 points and `selectedTab` is w(20)
 * = 80, so five tabs fill the row.
 */
export const globalStyles = StyleSheet.create({
  // Screen
  container: { flex: 1, backgroundColor: appColors.WHITE },
  backgroundColorWhite: { backgroundColor: appColors.BackgroundV2 },
  positionAbs: StyleSheet.absoluteFill,
  positionRelt: { position: 'relative' },
  defaultHeader: { backgroundColor: appColors.WHITE, boxShadow: 'none' },
  bottomContainer: {
    ...row,
    justifyContent: 'space-between',
    backgroundColor: appColors.WHITE,
    width: w(100),
  },
  selectedTab: {
    paddingVertical: 8,
    width: w(20),
    flexDirection: 'column',
    alignItems: 'center',
  },
  selectedText: {
    ...fontPresets.medium12,
    color: appColors.PRIMARY_COLOR,
    marginTop: normalize(4),
  },

  // Shadows
  shadow: { boxShadow: '0px 2px 3.84px rgba(234, 236, 240, 0.25)' },
  shadowStyle: { boxShadow: '0px 2px 3.84px rgba(0, 0, 0, 0.25)' },
  cardShadow: { boxShadow: `0px 0px 30px ${appColors.black5}` },

  // Modals and drawers
  drawerModalView: {
    position: 'absolute',
    flexDirection: 'row',
    start: 0,
    width: '100%',
    height: '100%',
  },
  drawer: { width: w(85), height: h(100), backgroundColor: appColors.WHITE, paddingTop: h(2) },
  mainModalView: { position: 'absolute', bottom: 0, width: '100%' },
  mainModalViewExpense: { bottom: 0, width: '100%' },
  modalView: {
    backgroundColor: appColors.WHITE,
    borderTopStartRadius: 15,
    borderTopEndRadius: 15,
    paddingTop: h(2),
    paddingBottom: h(4),
  },
  modalLoadView: {
    ...square(50),
    backgroundColor: appColors.WHITE,
    borderRadius: normalize(15),
    alignItems: 'center',
    justifyContent: 'center',
  },
  loadingAnimation: { width: '100%', height: normalize(15) },

  // Boxes and lines
  inputTextView: {
    ...layoutPresets.top1,
    width: '100%',
    height: normalize(45),
    maxHeight: normalize(50),
    backgroundColor: appColors.WHITE,
    borderWidth: 1,
    borderColor: appColors.GRAY,
    borderRadius: 8,
    alignSelf: 'center',
    paddingStart: normalize(10),
  },
  borderView: { width: '100%', height: 1, backgroundColor: appColors.BORDER },
  borderBox: { borderWidth: 1, borderColor: appColors.BORDER, borderRadius: 8 },
  chevronIcon: {
    ...square(24),
    transform: [{ rotate: direction.isRTL ? '180deg' : '0deg' }],
  },

  // Attendance
  calendarDateView: { ...square(40), borderRadius: normalize(6) },
  calendarSelectedView: { ...square(22), borderRadius: 4 },
  shiftCardView: { height: normalize(60), borderRadius: 8 },
  shiftCardWeek: { height: normalize(25), borderRadius: 8 },
  shiftCardLeftView: { width: 8, height: '100%' },
  shiftRuleView: { backgroundColor: appColors.GRAY100, borderRadius: 8 },
  deviceTypeView: { backgroundColor: appColors.GRAY100, borderRadius: normalize(25) },
  reportWrongCard: {
    backgroundColor: appColors.YELLOW_LIGHT,
    padding: normalize(16),
    marginTop: normalize(16),
    borderWidth: 1,
    borderColor: appColors.YELLOW,
    borderRadius: 12,
  },

  // Empty lists
  RequestsEmptyStatesBgIcon: { width: normalize(152), height: normalize(118) },
  ReqEmptyStatesIcon: square(24),
  ReqEmptyStatesIcon2: {
    ...square(48),
    backgroundColor: appColors.LIGHT_GRAY2,
    borderRadius: 36,
    position: 'absolute',
    bottom: 0,
  },
});
