/*
 * Builds the sections for amounts, categories and dates, and leaves searching and drawing to
 * FilterSections. It holds no state: values come from the draft, and each input hands back a
 * partial draft through `change`, so nothing here touches the list behind the sheet. The category
 * section depends on the draft, because a draft without `categoryIds` gets no such section.
 */
import { useSpendCategories } from '@/data/spend/referenceReads';
import { useTranslation } from '@/i18n/useTranslation';
import { toggleValue } from '@/utils/collections';
import { AmountField } from './AmountField';
import type { FilterBodyProps } from './FilterBodyProps';
import { FilterSections } from './FilterSections';
import { FirstDayField } from './FirstDayField';

export function DetailFilters({ draft, change, search }: FilterBodyProps) {
  const { t } = useTranslation();
  const { categoryIds } = draft;
  // The argument is the same test that includes the section below, so the two must change
  // together. An empty list of ids still counts as having the filter; only undefined turns it off.
  const {
    data: categories,
    isLoading,
    error,
    refetch,
  } = useSpendCategories(categoryIds !== undefined);
  // Used for categories and for their sub-categories alike, so both kinds of id are kept in the
  // one `categoryIds` list.
  const getChoice = (id: number, label: string) => ({
    key: String(id),
    label,
    isChosen: Boolean(categoryIds?.includes(id)),
    // Only the pressed id is toggled. Choosing a category doesn't choose its sub-categories, nor
    // the other way round.
    onPress: () => change({ categoryIds: toggleValue(categoryIds, id) }),
  });
  // These texts serve both as the labels of the inputs and as what the search compares, so a field
  // is found by the words that stand above it.
  const [min, max] = [t('spend.label.min_value'), t('spend.label.max_value')];
  const [created, submitted] = [t('spend.label.creation_date'), t('spend.label.submission_date')];

  return (
    <FilterSections
      search={search}
      sections={[
        {
          title: t('spend.label.bill_amount'),
          fields: {
            labels: [min, max],
            content: (
              <>
                <AmountField
                  label={min}
                  value={draft.minBillAmount}
                  onChange={(minBillAmount) => change({ minBillAmount })}
                />
                <AmountField
                  label={max}
                  value={draft.maxBillAmount}
                  onChange={(maxBillAmount) => change({ maxBillAmount })}
                />
              </>
            ),
          },
        },
        categoryIds !== undefined && {
          title: t('spend.label.category'),
          isLoading,
          failure: error && !categories ? { error, onRetry: () => void refetch() } : undefined,
          choices: categories?.map(
            ({ id, name_i18n, name_en, category_type, sub_categories = [] }) => ({
              ...getChoice(id, name_i18n),
              otherNames: [name_en, category_type],
              parts: sub_categories.map((part) => getChoice(part.id, part.name_i18n)),
            }),
          ),
        },
        {
          title: t('spend.be.dates'),
          fields: {
            labels: [created, submitted],
            content: (
              <>
                <FirstDayField
                  label={created}
                  value={draft.creationDate}
                  onChange={(creationDate) => change({ creationDate })}
                />
                <FirstDayField
                  label={submitted}
                  value={draft.submissionDate}
                  onChange={(submissionDate) => change({ submissionDate })}
                />
              </>
            ),
          },
        },
      ]}
    />
  );
}
