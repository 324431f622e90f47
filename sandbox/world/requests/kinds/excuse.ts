import { type ExcuseFacts, excuseRecord, recordChanges } from '../../attendanceRequests/excuses.ts';
import { words } from '../../words.ts';
import { defineKind } from '../RequestKind.ts';

export const excuse = defineKind<ExcuseFacts>({
  type: 'ExcuseRequest',
  name: words('Excuse', 'استئذان'),
  period: ({ facts }) => ({ from: facts.date, to: facts.date }),
  record: excuseRecord,
  details: (world, request) => ({ record_changes: recordChanges(world, request) }),
});
