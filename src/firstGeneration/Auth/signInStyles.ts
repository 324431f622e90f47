/*
 * Builds one style sheet per palette and gives the same sheet back on later calls with that
 * palette. signInStyles looks in a WeakMap first and runs build only on a miss, so components can
 * call it in each render for the price of a lookup. Colours read from the palette follow the
 * theme; those read from appColors don't depend on the argument.
 */
import { StyleSheet } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import type { Palette } from '@/design-system/palette/KELVO';
import { MEDIUM, REGULAR, SEMIBOLD } from '@/design-system/text/fontFamilies';
import { normalize } from '@/design-system/text/normalize';

/**
 * The shared pieces are spread into the entries, and what follows a spread wins: continueButton
 * takes width '100%' from wide and then replaces it with '90%'.
 */
const build = (palette: Palette) => {
  // The const assertion keeps 'center' as a literal type. Widened to string, it would no longer
  // fit the style types.
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  const wide = { width: '100%', height: normalize(44), ...centred } as const;
  // It sets no width, so each button adds its own: 48% for one of a pair, 100% for single sign-on,
  // and none for microsoftBtnSingle, which OtherWays stretches.
  const bordered = {
    ...centred,
    marginTop: normalize(16),
    paddingVertical: normalize(8),
    borderRadius: normalize(8),
    borderWidth: 1,
    borderColor: palette.GRAY300,
  } as const;
  return StyleSheet.create({
    // Texts
    slugTitle: { fontSize: 18, color: palette.BLACK },
    urlTitle: { fontSize: 36, fontFamily: SEMIBOLD, color: palette.BLACK },
    forgetPass: {
      marginTop: normalize(14),
      fontSize: 16,
      fontFamily: MEDIUM,
      color: palette.PRIMARY700,
    },
    authenticationTitleText: {
      fontSize: 26,
      fontFamily: SEMIBOLD,
      color: appColors.BLACK,
    },
    authenticationDescription: {
      fontSize: 16,
      fontFamily: REGULAR,
      color: appColors.GRAY500,
    },

    // The company
    logoViewContainer: {
      width: normalize(56),
      height: normalize(56),
      ...centred,
      marginTop: normalize(25),
      borderRadius: 8,
      borderWidth: 1,
      borderColor: palette.BORDER,
      backgroundColor: palette.WHITE,
    },
    logoView: { width: normalize(50), height: normalize(50) },
    companyInputView: { width: '100%', flexDirection: 'row', alignItems: 'center' },
    domainTitle: {
      marginTop: '9%',
      padding: normalize(7),
      borderWidth: 1,
      borderColor: palette.GRAY300,
      borderTopEndRadius: 8,
      borderBottomEndRadius: 8,
    },
    companySpace: { marginTop: normalize(40) },

    // Buttons
    submitBtn: { ...wide, marginTop: normalize(40) },
    signInToKelvoBtn: { ...wide, marginTop: normalize(15) },
    continueButton: { ...wide, width: '90%', marginTop: normalize(40) },
    nextButtonView: {
      width: normalize(90),
      flexDirection: 'row',
      ...centred,
      marginTop: normalize(25),
      borderRadius: 8,
      backgroundColor: palette.BLUE,
    },
    openEmailBtn: { marginHorizontal: normalize(16) },
    lineStyle: { flexGrow: 1, height: normalize(3), backgroundColor: palette.BORDER },
    microsoftBtn: { ...bordered, width: '48%' },
    microsoftBtnSingle: bordered,
    ssoBtn: { ...bordered, width: '100%' },

    // Blocks
    forgetPassContainer: { marginHorizontal: normalize(16), marginBottom: normalize(40) },
    changePassSuccessView: {
      width: '100%',
      padding: 15,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: appColors.Success300,
      backgroundColor: appColors.Success25,
    },
    changePassText: { paddingTop: 10, color: appColors.Success700 },
  });
};

/**
 * The key is the palette object itself, not its colours: a new object with equal colours gets a
 * new sheet, so reuse depends on palettes being kept. The weak key lets a sheet be collected once
 * its palette is no longer referenced elsewhere.
 */
const sheets = new WeakMap<Palette, ReturnType<typeof build>>();

/** The styles of the sign-in screens. */
export function signInStyles(palette: Palette) {
  // build returns an object in every case, so the right side runs only when the map has no entry.
  // After a hit, the set below stores the same sheet again and changes nothing.
  const sheet = sheets.get(palette) ?? build(palette);
  sheets.set(palette, sheet);
  return sheet;
}
