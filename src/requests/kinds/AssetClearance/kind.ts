/*
 * Describes the kind for giving assets back, with a form of its own.
 */
import { appColors } from '@/design-system/palette/appColors';
import type { RequestKindRecord } from '../RequestKindRecord';

export const assetClearance: RequestKindRecord = {
  form: { load: () => import('./AssetsClearReqSubmission') },
  details: {
    // Shared with the asset kind, so a change to that screen shows in both.
    load: () => import('../Asset/AssetRequestDetailsInfoScreen'),
    page: 'AssetClearRequestDetails',
  },
  look: ['laptop', appColors.Teal600, appColors.Teal50],
};
