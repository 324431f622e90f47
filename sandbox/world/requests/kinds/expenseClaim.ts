import { z } from 'zod';
import { dayText } from '../../../service/fields.ts';
import type { Day } from '../../days.ts';
import { fileRecord, type StoredFile, takeAttachments } from '../../files.ts';
import { Misuse, refuse } from '../../Refusal.ts';
import { nextId, type World } from '../../World.ts';
import { type Written, words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';

type ClaimItem = {
  id: number;
  name: Written;
  date: Day;
  amount: number;
  description: Written;
  files: StoredFile[];
};

export type ExpenseClaimFacts = { items: ClaimItem[] };

/** Items and files with an id exist already and are kept unless `_destroy` is set. */
const kept = { id: z.number().optional(), _destroy: z.boolean().optional() };

const sentItem = z.object({
  ...kept,
  name: z.string().min(1),
  date: dayText,
  amount: z.coerce.number().positive(),
  description: z.string().min(1),
  ecr_attachments_attributes: z
    .array(
      z.object({
        ...kept,
        attachment: z.string(),
        attachment_file_name: z.string(),
        attachment_file_size: z.number().optional(),
      }),
    )
    .nullable(),
});

function readItem(
  world: World,
  { id, _destroy, ecr_attachments_attributes: files, ...item }: z.output<typeof sentItem>,
  stored: readonly ClaimItem[],
): ClaimItem {
  const before = stored.find((one) => one.id === id);
  if (id !== undefined && !before) throw new Misuse(`The claim has no item ${id}`);
  const sent = files?.map((file) => ({
    id: file.id,
    delete: file._destroy,
    data: file.attachment,
    filename: file.attachment_file_name,
  }));
  return {
    ...item,
    id: before?.id ?? nextId(world),
    files: takeAttachments(world, sent, before?.files),
  };
}

export const expenseClaim = defineKind<ExpenseClaimFacts>({
  type: 'ExpenseClaimRequest',
  name: words('Expense claim', 'مطالبة مصروفات'),
  form: defineForm({
    address: '/finance/employees/:id/expense_claim_requests',
    root: 'expense_claim_request',
    fields: z.object({
      title: z.string(),
      reason: z.string(),
      ecr_items_attributes: z.array(sentItem),
    }),
    read: (world, _, { ecr_items_attributes: sent }, changed) => {
      const stored = changed?.facts.items ?? [];
      const named = new Set(sent.map(({ id }) => id));
      const items = [
        ...stored.filter(({ id }) => !named.has(id)),
        ...sent.filter(({ _destroy }) => !_destroy).map((item) => readItem(world, item, stored)),
      ];
      if (items.length === 0) {
        refuse(words('Claim at least one expense.', 'أضف مصروفًا واحدًا على الأقل.'));
      }
      return { items };
    },
  }),
  record: (world, { facts: { items } }) => ({
    total: items.reduce((sum, { amount }) => sum + amount, 0),
    ecr_items: items.map(({ files, ...item }) => ({
      ...item,
      ecr_attachments: files.map((file) => {
        const { id, name, size, url } = fileRecord(world, file);
        return {
          id,
          attachment_url: url,
          attachment_file_name: name,
          attachment_file_size: size,
        };
      }),
    })),
  }),
  listed: ['total'],
  listedOnly: (_, { facts: { items } }) => ({ title: items[0]?.name }),
});
