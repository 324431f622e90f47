/*
 * Builds the list of menu items for a user and narrows it to a search text. The flags are applied
 * when the list is built, so a search can't bring up an item that the user's flags leave out.
 */
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { type Translate, t as translate } from '@/i18n/i18n';
import { matchesFilterQuery } from '@/utils/findText';

/**
 * useOpenEverythingItem maps each of these ids to a screen in a Record, so a new id doesn't
 * compile until it has an entry there.
 */
export type EverythingItemId =
  'home' | 'inbox' | 'requests' | 'attendance' | 'employees' | 'spendExpenses';

export type EverythingItem = {
  id: EverythingItemId;
  label: string;
  /** A member of `IconEnum`. */
  icon: string;
  /** Shown in the first rows, on a larger card. */
  featured?: boolean;
  /** Further words that find the item, whatever the language of the label. */
  keywords?: readonly string[];
};

type Flags = { hasTeamMembers: boolean; showSpendTab: boolean };

export function getEverythingItems(
  { hasTeamMembers, showSpendTab }: Flags,
  t: Translate = translate,
): EverythingItem[] {
  const items: EverythingItem[] = [
    { id: 'home', label: t('home'), icon: IconEnum.HouseDuotone, featured: true },
    {
      id: 'inbox',
      label: t('label.notifications_home'),
      icon: IconEnum.EnvelopeDuotone,
      featured: true,
    },
    { id: 'requests', label: t('requests'), icon: IconEnum.InboxDuotone },
    { id: 'attendance', label: t('attendance'), icon: IconEnum.CalendarDuotone },
  ];
  // Optional items are appended after the four fixed ones, so employees come before expenses when
  // both flags are set.
  if (hasTeamMembers) {
    items.push({ id: 'employees', label: t('employees'), icon: IconEnum.UserGroupDuotone });
  }
  if (showSpendTab) {
    items.push({
      id: 'spendExpenses',
      label: t('spend_expenses'),
      icon: IconEnum.ReceiptDuotone,
      keywords: ['spend', 'expenses'],
    });
  }
  return items;
}

/**
 * Label and keywords are matched as one text: a label 'Ausgaben' gives 'Ausgaben spend expenses'.
 */
export function filterMoreItems(items: readonly EverythingItem[], query: string) {
  return items.filter(({ label, keywords = [] }) =>
    matchesFilterQuery(query, [label, ...keywords].join(' ')),
  );
}
