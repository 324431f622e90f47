/*
 * Registers document requests: the form and the details screen are imported only when their load
 * function is called, while the key info and look are available at once.
 */
import { appColors } from '@/design-system/palette/appColors';
import { label } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const document: RequestKindRecord = {
  form: { load: () => import('./DocumentRequestEntry') },
  details: { load: () => import('./DocumentRequestDetails'), page: 'DocumentRequestDetails' },
  keyInfo: ({ request, t }) => label(t('label.type'), request.document_file_type_name),
  look: ['file', appColors.Yellow800, appColors.Yellow25],
};
