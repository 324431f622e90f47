import type { DetailsLook } from '@/requests/details/DetailsLook';
import { DetailsFacts } from './DetailsFacts';
import { DetailsSection } from './DetailsSection';
import { ReasonComponent } from './ReasonComponent';
import { RequestView } from './RequestView';

/** How the first generation draws what a kind says. */
export const FIRST_GENERATION_LOOK: DetailsLook = {
  View: RequestView,
  Section: DetailsSection,
  Properties: DetailsFacts,
  Reason: ReasonComponent,
};
