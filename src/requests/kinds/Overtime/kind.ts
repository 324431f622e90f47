/*
 * Describes overtime to the code that handles all kinds of requests: how its form and details are
 * loaded, and which facts sum it up.
 */
import { label, writeDays } from '../../lists/RequestsListItem/RequestItemFacts';
import { writeMinutes } from '../../lists/RequestsListItem/sharedRowTexts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const overtime: RequestKindRecord = {
  form: {
    // The dynamic import delays loading the form's module until `load` is called.
    load: () => import('./OvertimeRequestSubmission'),
    hasAddButton: true,
  },
  details: {
    load: () => import('./OvertimeRequestDetailsInfoScreen'),
    isLoadedOnce: true,
    page: 'OvertimeRequestDetails',
  },
  keyInfo: ({ request }) => writeDays(request.request_days),
  additionalInfo: ({ request, t }) => label(t('label.overtime'), writeMinutes(request.duration, t)),
  look: ['clockPlus'],
};
