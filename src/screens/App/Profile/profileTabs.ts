/*
 * Defines the profile tabs and narrows sections by tab or by search text. The functions return new
 * arrays and leave the given sections unchanged.
 */
import { type Translate, t as translate } from '@/i18n/i18n';
import { matchesFilterQuery } from '@/utils/findText';
import type { ProfileSectionId, ProfileSectionModel } from './profileSections';

export type ProfileTabId = 'all' | ProfileSectionId;

export function getProfileTabs(isOwnProfile: boolean, t: Translate = translate) {
  const tabs: { id: ProfileTabId; label: string }[] = [
    { id: 'all', label: t('label.all') },
    { id: 'hr', label: t('hr') },
    { id: 'support', label: t('label.questions.support') },
  ];
  // Matches getProfileSections, which adds settings under the same condition.
  return isOwnProfile ? [...tabs, { id: 'settings' as const, label: t('label.settings') }] : tabs;
}

export const getSectionsForTab = (sections: readonly ProfileSectionModel[], tabId: ProfileTabId) =>
  sections.filter(({ id }) => tabId === 'all' || id === tabId);

/** Finds rows by their own texts; the titles of their sections don't count. */
export function filterSectionsByQuery(sections: readonly ProfileSectionModel[], query: string) {
  // A blank query keeps every section, even an empty one. Otherwise title and subtitle are joined
  // before matching, as in "Language English", and sections left without rows disappear.
  if (!query.trim()) return [...sections];
  return sections
    .map((section) => ({
      ...section,
      items: section.items.filter(({ title, subtitle }) =>
        matchesFilterQuery(query, [title, subtitle].filter(Boolean).join(' ')),
      ),
    }))
    .filter(({ items }) => items.length > 0);
}
