/*
 * Builds the style sheet of this home from a theme palette. `styles` is a function, so each call
 * creates a sheet for the palette it is given. Surfaces and the dashed border follow that palette,
 * whereas the unread dot and the resume card use fixed colours that stay the same under any theme.
 */
import { StyleSheet } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import type { Palette } from '@/design-system/palette/KELVO';
import { normalize } from '@/design-system/text/normalize';

/**
 * The radius is half the side, so `circle(40)` gives a 40 by 40 box with a radius of 20, which is
 * round. `as const` keeps 'center' as a literal type; widened to `string` it would not fit the
 * style types.
 */
const circle = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/** Styles that the cards and sheets of this home share. */
export const styles = (theme: Palette) =>
  StyleSheet.create({
    // Header
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: 56,
      paddingHorizontal: 16,
      backgroundColor: theme.WHITE,
    },
    headerButton: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
    unreadDot: {
      position: 'absolute',
      top: 2,
      end: 2,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: 'red',
    },
    // Cards
    title: { marginHorizontal: 16 },
    strip: { gap: 12, paddingHorizontal: 16 },
    card: {
      padding: 12,
      borderRadius: 8,
      backgroundColor: theme.WHITE,
      boxShadow: '0px 1px 3px rgba(16, 24, 40, 0.1)',
    },
    requestCard: { gap: 12, minWidth: 140 },
    newRequestCard: {
      minWidth: 150,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: theme.GRAY300,
      boxShadow: 'none',
    },
    balanceCard: { gap: 8, width: normalize(170) },
    resumeCard: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      marginHorizontal: 16,
      padding: 12,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: appColors.FILL_BLUE_LIGHT,
      backgroundColor: appColors.Primary25,
    },
    circle32: circle(32),
    circle40: circle(40),
    circle56: circle(56),
    // Sheets
    sheet: { gap: 12, paddingHorizontal: 16 },
    hiddenHandle: { opacity: 0 },
  });
