/*
 * Common layout for the asset screens: the caller picks the type label and the names, and the
 * reason is read from the open request.
 */
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '@/requests/details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '@/requests/details/builders/getRequestReason';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';

type Props = { typeKey: TranslationKey; names: readonly string[] };

/** The details of a request about assets, with a pill for each asset. */
export function AssetsView({ typeKey, names }: Props) {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // Names become badges in the given order, and duplicates stay, so two assets of one type give
  // two equal pills.
  return (
    <RequestViewFrame
      typeLabels={[t(typeKey)]}
      facts={[{ type: 'badges', labelKey: 'asset_items', badges: names.map((text) => ({ text })) }]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
    </RequestViewFrame>
  );
}
