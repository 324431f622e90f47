/*
 * Lists amounts as money rows and sets their total apart below a separator. The total is shown as
 * the caller passes it; nothing is added up here.
 */
import { Separator } from '@/design-system/Separator/Separator';
import type { TranslationKey } from '@/i18n/i18n';
import { RequestsV2DetailsPropertiesRenderer } from '../properties/RequestsV2DetailsPropertiesRenderer';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';

type Amount = { labelKey: TranslationKey; value: number | string | null | undefined };

type Props = {
  title?: string;
  currencyCode: string | null | undefined;
  amounts: readonly Amount[];
  total: Amount;
};

/** The amounts of which a total consists. */
export function AmountsSection({ title, currencyCode, amounts, total }: Props) {
  // Gives each row the shared currency: a value of 250 with "USD" becomes a money row of 250 in
  // USD. `as const` keeps the type as the literal 'money' instead of widening it to a string.
  const toRow = (amount: Amount) => ({ ...amount, type: 'money', currencyCode }) as const;
  return (
    <RequestsV2DetailsSection title={title}>
      <RequestsV2DetailsPropertiesRenderer items={amounts.map(toRow)} />
      <Separator />
      <RequestsV2DetailsPropertiesRenderer items={[toRow(total)]} />
    </RequestsV2DetailsSection>
  );
}
