/*
 * Combines the section frame with the list of properties, and leaves out both if there are no
 * items.
 */
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';
import { RequestsV2DetailsPropertiesRenderer } from '../properties/RequestsV2DetailsPropertiesRenderer';
import {
  RequestsV2DetailsSection,
  type RequestsV2DetailsSectionProps,
} from './RequestsV2DetailsSection';

/**
 * Takes the frame's own props as well, which are passed on unchanged.
 */
type Props = RequestsV2DetailsSectionProps & { items: readonly RequestDetailsProperty[] };

/** Further facts under a title. Without facts, nothing is shown. */
export function RequestsV2DetailsPropertiesSection({ items, ...section }: Props) {
  // Returns before the frame is drawn, so no title is left standing alone.
  if (items.length === 0) return null;
  return (
    <RequestsV2DetailsSection {...section}>
      <RequestsV2DetailsPropertiesRenderer items={items} />
    </RequestsV2DetailsSection>
  );
}
