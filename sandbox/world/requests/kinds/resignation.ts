/*
 * Defines the resignation request and the reasons to choose from. The facts keep only the key of
 * the reason, and `record` looks its words up when it is called, so a key in use has to stay in
 * the list.
 */
import { z } from 'zod';
import { dayText } from '../../../service/fields.ts';
import type { Day } from '../../days.ts';
import { notFound } from '../../Refusal.ts';
import { type Words, words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';

export const RESIGNATION_REASONS: Record<string, Words> = {
  1: words('A better offer', 'عرض أفضل'),
  2: words('Further studies', 'إكمال الدراسة'),
  3: words('Moving to another city', 'الانتقال إلى مدينة أخرى'),
  4: words('Personal reasons', 'أسباب شخصية'),
  5: words(
    'Termination by the employee for one of the cases in article 81',
    'إنهاء العقد من جانب الموظف لإحدى الحالات الواردة في المادة 81',
  ),
};

export type ResignationFacts = { reasonId: string; date: Day };

export const resignation = defineKind<ResignationFacts>({
  type: 'ResignationRequest',
  name: words('Resignation', 'استقالة'),
  hasSecondApproval: true,
  form: defineForm({
    address: '/employees/:id/resignation_requests',
    root: 'resignation_request',
    fields: z.object({ date: dayText, reason: z.string(), resignation_reason: z.string() }),
    // The chosen reason comes from `resignation_reason`, as text such as '2', and a key outside
    // the list ends in `notFound`. The form's `reason` must be there too but is not kept.
    read: (_, __, { date, resignation_reason: reasonId }) =>
      RESIGNATION_REASONS[reasonId] ? { reasonId, date } : notFound(),
  }),
  record: (_, { facts: { reasonId, date } }) => ({
    resignation_reason: RESIGNATION_REASONS[reasonId],
    date,
  }),
  listed: ['resignation_reason', 'date'],
});
