import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterOptionRow } from '@/components/lists/FilterOptions/FilterOptionRow';
import { getFilterSearchHighlight } from '@/components/lists/TypographyWithHighlight/getFilterSearchHighlight';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Radio } from '@/design-system/Radio/Radio';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { Typography } from '@/design-system/Typography/Typography';
import { matchesFilterQuery } from '@/utils/findText';
import { NothingFound } from './NothingFound';

export type FilterChoice = {
  key: string;
  label: string;
  isChosen: boolean;
  onPress: () => void;
  /** Names that are not shown, but by which the option can be found. */
  otherNames?: readonly (string | undefined)[];
  /** Options that belong to this one and are shown with it, but are chosen separately. */
  parts?: readonly FilterChoice[];
};

export type FilterSection = {
  title: string;
  /** Only one option can be chosen. */
  isSingle?: boolean;
  choices?: readonly FilterChoice[];
  /** While loading, the options of this section and all sections below it are hidden. */
  isLoading?: boolean;
  /** Set when the remaining options couldn't be loaded. */
  failure?: { error: unknown; onRetry: () => void };
  /** Input fields instead of options. The search finds them by their labels. */
  fields?: { labels: readonly string[]; content: ReactNode };
};

/** The part of a section that matches the search, or the whole section when its title matches. */
function narrow(section: FilterSection, search: string): FilterSection | undefined {
  const { title, choices = [], fields, isLoading, failure } = section;
  if (matchesFilterQuery(search, title, ...(fields?.labels ?? []))) return section;
  const found = choices.filter(({ label, otherNames = [] }) =>
    matchesFilterQuery(search, label, ...otherNames),
  );
  return found.length > 0 || isLoading || failure ? { ...section, choices: found } : undefined;
}

type Props = { sections: readonly (FilterSection | false)[]; search: string };

/** The sections in one segment of a filter sheet. */
export function FilterSections({ sections, search }: Props) {
  const found = sections.flatMap((section) => (section && narrow(section, search)) || []);
  // Options that are still loading would push down the sections below them.
  const awaited = found.findIndex(({ isLoading }) => isLoading);
  const shown = awaited < 0 ? found : found.slice(0, awaited + 1);
  return (
    <SheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {shown.length === 0 ? <NothingFound /> : null}
      {shown.map(({ title, isSingle = false, choices = [], isLoading, failure, fields }) => (
        <View key={title} role="group" aria-label={title}>
          <Typography variant="titleMedium" style={styles.title}>
            {title}
          </Typography>
          {fields?.content}
          {isLoading ? (
            <AwaitedChoices isSingle={isSingle} />
          ) : (
            choices.map(({ key, ...choice }) => (
              <Choice key={key} {...choice} isSingle={isSingle} search={search} />
            ))
          )}
          {failure ? <LoadFailure isSmall {...failure} /> : null}
        </View>
      ))}
    </SheetScrollView>
  );
}

type ChoiceProps = Omit<FilterChoice, 'key'> & { isSingle: boolean; search: string };

function Choice({ label, isChosen, onPress, parts = [], isSingle, search }: ChoiceProps) {
  const Mark = isSingle ? Radio : Checkbox;
  return (
    <>
      <FilterOptionRow
        item={{ label, ...getFilterSearchHighlight(search, label) }}
        onPress={onPress}
      >
        <Mark checked={isChosen} accessibilityLabel={label} onChange={onPress} />
      </FilterOptionRow>
      {parts.length > 0 ? (
        <View style={styles.parts}>
          {parts.map(({ key, ...part }) => (
            <Choice key={key} {...part} isSingle={isSingle} search={search} />
          ))}
        </View>
      ) : null}
    </>
  );
}

const AwaitedChoices = ({ isSingle }: { isSingle: boolean }) => (
  <>
    {Array.from({ length: 5 }, (_, index) => (
      <View key={index} style={styles.awaited}>
        <Skeleton iconSize={4} borderRadius={isSingle ? 'full' : 's'} />
        <Skeleton typographyVariant="labelMedium" borderRadius="l" width="30%" />
      </View>
    ))}
  </>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingBottom: 16 },
  title: { marginTop: 16 },
  parts: { marginStart: 24 },
  awaited: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 16 },
});
