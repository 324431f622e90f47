/*
 * Lets the employee fill in, change and submit an expense claim. The saved list is in the form
 * values, while three drafts live beside it: the first expense typed straight into the form, the
 * next one in the adding sheet, and a copy of the listed one being edited. A draft in a sheet
 * enters the list only when its sheet is submitted; the first one is merged on the way out,
 * through `filed`. The parent controls the adding sheet through `adding` and is told whether the
 * claim has any items.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useKeptState } from '@/core/navigation/useFormDraft';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { useTranslation } from '@/i18n/useTranslation';
import { SAR_CURRENCY_CODE } from '@/utils/amounts';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { FormSection } from '../../form/FormSection';
import { showDay } from '../../form/formDays';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useItemSheet } from '../../form/useItemSheet';
import { useRequestForm } from '../../form/useRequestForm';
import { ClaimItemCard } from './ClaimItemCard';
import { claimForm } from './claimForm';
import { type ClaimValue, EMPTY_ITEM, isComplete, isThere } from './claimItems';
import { ExpenseClaimRequestModal } from './ExpenseClaimRequestModal';
import { ItemFields } from './ItemFields';

type Changes = Partial<ClaimValue>;

export default function ExpenseClaimRequestSubmission({ params, adding }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(claimForm, { params });
  const { set } = form;
  // The decimal places decide which amounts count as valid, so the form is marked as awaited while
  // they load.
  const { getDecimalPlaces, isLoading } = useOrganizationCurrency();
  // These claims are in riyals everywhere, whatever else the company pays in.
  const currency = {
    code: SAR_CURRENCY_CODE,
    decimalPlaces: getDecimalPlaces(SAR_CURRENCY_CODE),
  };
  // `listed` keeps the original index of each item. If the first of two was removed, the other
  // still has place 1 and the title "#2", and `put(1, …)` changes the right one.
  const { items } = form.values;
  // Items are identified by their index, so removed ones stay in the array, marked with `_destroy`.
  const listed = items.flatMap((item, place) => (isThere(item) ? { item, place } : []));

  // A first expense is entered in the form itself and counts as soon as it is complete.
  const [first, setFirst] = useKeptState(form.name, 'first', EMPTY_ITEM);
  // The inline fields show only while nothing is listed, so a leftover first draft must not count
  // once there is a listed item.
  const hasFirst = listed.length === 0 && isComplete(first, currency);
  // The service expects the date of this item as the form shows it.
  const filed = hasFirst ? [...items, { ...first, date: showDay(first.day) }] : items;
  // This draft is kept under its own key, apart from the first one, so closing the adding sheet
  // doesn't empty it.
  const [next, setNext] = useKeptState(form.name, 'next', EMPTY_ITEM);
  // Edits go to this copy, not to the form values, so closing the sheet without saving leaves the
  // listed item as it was.
  const [changed, setChanged] = useState({ place: 0, item: EMPTY_ITEM });
  const sheet = useItemSheet(0, (place) => setChanged({ place, item: items[place] ?? EMPTY_ITEM }));

  // Removed items are still in `filed`, so its length can't tell whether anything is left to
  // submit.
  const hasItems = filed.some(isThere);
  // An effect event reads the latest `adding` without being a dependency. The effect below
  // therefore runs on mount and when `hasItems` changes, not whenever the parent passes a new
  // object.
  const report = useEffectEvent((has: boolean) => adding.setHasItems(has));
  useEffect(() => report(hasItems), [hasItems]);

  // Goes over the whole array, removed items included, because `place` is an index into it. The
  // other items keep their identity.
  const put = (place: number, changes: Changes) =>
    set({ items: items.map((item, at) => (at === place ? { ...item, ...changes } : item)) });
  return (
    <>
      <RequestForm
        form={form}
        isAwaited={isLoading}
        isReasonRequired
        hasAttachments={false}
        isSubmitDisabled={!hasItems}
        onSubmit={() => void form.submit({ items: filed })}
      >
        <FormSection
          title={listed.length > 0 ? `${t('itemDetails')} (${listed.length})` : t('itemDetails')}
        >
          {listed.length > 0 ? (
            listed.map(({ item, place }) => (
              <ClaimItemCard
                key={place}
                item={item}
                title={
                  place > 0 ? `${t('itemDetails')}${keepLeftToRight(`#${place + 1}`)}` : undefined
                }
                currencyCode={currency.code}
                change={(changes) => put(place, changes)}
                onPress={() => sheet.open(place)}
              />
            ))
          ) : (
            <ItemFields
              item={first}
              change={(changes) => setFirst((last) => ({ ...last, ...changes }))}
              currency={currency}
            />
          )}
        </FormSection>
      </RequestForm>
      <ExpenseClaimRequestModal
        isVisible={adding.isOpen}
        item={next}
        change={(changes) => setNext((last) => ({ ...last, ...changes }))}
        currency={currency}
        submitText={t('add')}
        onSubmit={() => {
          // Starts from `filed`, not `items`: a completed first expense isn't in the form values
          // yet and would be lost once the list replaces the inline fields.
          set({ items: [...filed, next] });
          // The first expense is now in the list, so its draft must go, or it would come back in
          // the inline fields after all items are removed.
          setFirst(EMPTY_ITEM);
          setNext(EMPTY_ITEM);
          adding.setIsOpen(false);
        }}
        onClose={() => adding.setIsOpen(false)}
      />
      <ExpenseClaimRequestModal
        isVisible={sheet.isOpen}
        item={changed.item}
        change={(changes) =>
          // The file may finish loading after another item was opened.
          setChanged((last) =>
            last.place === changed.place ? { ...last, item: { ...last.item, ...changes } } : last,
          )
        }
        currency={currency}
        submitText={t('save')}
        onSubmit={() => {
          put(sheet.item, changed.item);
          sheet.close();
        }}
        onDelete={() => {
          // The item is only marked, not cut out, so the places of the others don't shift and the
          // service learns of the removal.
          put(sheet.item, { _destroy: true });
          sheet.close();
        }}
        onClose={sheet.close}
      />
    </>
  );
}
