/*
 * Describes the asset kind; the screens for form and details are imported only when their load is
 * called.
 */
import { appColors } from '@/design-system/palette/appColors';
import type { RequestKindRecord } from '../RequestKindRecord';

export const asset: RequestKindRecord = {
  form: { load: () => import('./AssetsRequest') },
  details: { load: () => import('./AssetRequestDetailsInfoScreen'), page: 'AssetRequestDetails' },
  look: ['laptop', appColors.Teal600, appColors.Teal50],
};
