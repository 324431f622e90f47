/*
 * Registers the final settlement, which has details but no form; its list text comes from
 * `writeFundDate`.
 */
import { writeFundDate } from '../../lists/RequestsListItem/sharedRowTexts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const finalSettlement: RequestKindRecord = {
  form: null,
  details: {
    load: () => import('./FinalSettlementRequestDetails'),
    isWithoutTabs: true,
    page: null,
  },
  keyInfo: writeFundDate,
};
