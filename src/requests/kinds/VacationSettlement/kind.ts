/*
 * Describes vacation settlements for the table of request kinds: no form, only details that load
 * on demand, without tabs.
 */
import { writeFundDate } from '../../lists/RequestsListItem/sharedRowTexts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const vacationSettlement: RequestKindRecord = {
  form: null,
  details: {
    load: () => import('./VacationSettlementRequestDetails'),
    isWithoutTabs: true,
    page: null,
  },
  keyInfo: writeFundDate,
};
