/*
 * Builds the list of bottom tabs from three flags, with labels translated during the call, so a
 * change of language or of a flag needs a new call.
 */
import { plus } from '@/design-system/images/glyphs/arrows';
import type { Translate } from '@/i18n/i18n';
import type { TabName } from '@/navigation/generations/Generation';
import * as filled from './filledGlyphs';

type Context = { isAssistantOpen: boolean; showSpendTab: boolean; hasTeamMembers: boolean };

/**
 * Code that reads `name` has to handle `NewRequestScreen` as well as the names in `TabName`.
 */
export type BottomTab = { name: TabName | 'NewRequestScreen'; label: string; icon: string };

/** The tabs of the first generation, in their order. */
export function getBottomTabs(
  t: Translate,
  { isAssistantOpen, showSpendTab, hasTeamMembers }: Context,
): BottomTab[] {
  // The list has four to six entries, and positions shift with the flags: the requests tab is at
  // index 2 without the assistant and at 3 with it.
  return [
    { name: 'HomeScreen', label: t('home'), icon: filled.houseFill },
    { name: 'AttendanceScreen', label: t('attendance'), icon: filled.calendarDotsFill },
    ...(isAssistantOpen
      ? [{ name: 'NewRequestScreen', label: t('label.new_request'), icon: plus } as const]
      : []),
    { name: 'RequestsTabsScreen', label: t('requests'), icon: filled.fileTextFill },
    ...(showSpendTab
      ? [
          {
            name: 'SpendTabScreen',
            label: t('spend.module.spend'),
            icon: filled.moneyFill,
          } as const,
        ]
      : []),
    hasTeamMembers
      ? { name: 'TeamScreen', label: t('employees'), icon: filled.usersThreeFill }
      : { name: 'ProfileScreen', label: t('profile'), icon: filled.userFill },
  ];
}
