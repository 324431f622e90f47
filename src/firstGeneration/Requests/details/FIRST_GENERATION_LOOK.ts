import type { DetailsLook } from '@/requests/details/DetailsLook';
import { DetailsFacts } from './DetailsFacts';
import { DetailsSection } from './DetailsSection';
import { ReasonComponent } from './ReasonComponent';
import { RequestView } from './RequestView';

/**
 * The components with which this generation renders the details that each kind of request defines.
 */
export const FIRST_GENERATION_LOOK: DetailsLook = {
  View: RequestView,
  Section: DetailsSection,
  Properties: DetailsFacts,
  Reason: ReasonComponent,
};
