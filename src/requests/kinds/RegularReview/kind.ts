/*
 * Registers the payroll review as a kind without a form, whose details load on opening and whose
 * rows begin with the funding date.
 */
import { appColors } from '@/design-system/palette/appColors';
import { writeFundDate } from '../../lists/RequestsListItem/sharedRowTexts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const regularReview: RequestKindRecord = {
  form: null,
  details: { load: () => import('./PayrollDetails'), isWithoutTabs: true, page: 'PayrollDetails' },
  keyInfo: writeFundDate,
  look: ['payrollReview', appColors.Teal600, appColors.Teal50],
};
