import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import { type Currency, isWrongAmount, readStoredAmount } from '../../form/amountRules';
import { toDay } from '../../form/formDays';

/**
 * The service keeps stored records that the request leaves out, so removed ones are sent with
 * `_destroy`.
 */
type Kept = { id?: number; _destroy?: boolean };

export type ClaimFile = Kept & {
  /** The content of a new file, the address of a kept one. */
  attachment: string;
  attachment_file_name: string;
  attachment_file_size?: number;
};

/** One expense in the format of the service. */
export type ClaimItem = Kept & {
  name: string;
  date: string;
  /** As typed, or as the service sent it. */
  amount: string | number;
  description: string;
  ecr_attachments_attributes: ClaimFile[] | null;
};

/** An expense in the form. */
export type ClaimValue = ClaimItem & {
  /** "YYYY-MM-DD"; the service also has its `date` in other forms. */
  day: string;
};

export type StoredItem = {
  id: number;
  name?: string | null;
  date?: string | null;
  amount?: string | number | null;
  description?: string | null;
  ecr_attachments?:
    | {
        id: number;
        attachment_url?: string | null;
        attachment_file_name?: string | null;
        attachment_file_size?: number | null;
      }[]
    | null;
};

export const EMPTY_ITEM: ClaimValue = {
  name: '',
  day: '',
  date: '',
  amount: '',
  description: '',
  ecr_attachments_attributes: null,
};

export const toClaimItem = ({ ecr_attachments, ...item }: StoredItem): ClaimValue => ({
  id: item.id,
  _destroy: false,
  name: item.name ?? '',
  day: toDay(item.date),
  date: item.date ?? '',
  amount: readStoredAmount(item.amount),
  description: item.description ?? '',
  ecr_attachments_attributes: (ecr_attachments ?? []).map((file) => ({
    id: file.id,
    _destroy: false,
    attachment: file.attachment_url ?? '',
    attachment_file_name: file.attachment_file_name ?? '',
    attachment_file_size: file.attachment_file_size ?? undefined,
  })),
});

export const isThere = ({ _destroy }: Kept) => !_destroy;

export const isComplete = (
  { name, date, amount, description }: ClaimItem,
  currency: Currency,
): boolean =>
  !!(name.trim() && date && amount && description.trim()) &&
  !isWrongAmount(String(amount), currency);

/** Removed files stay in the list, marked with `_destroy`. */
export const addFile = (
  { ecr_attachments_attributes: files }: ClaimItem,
  { base64, fileName, fileSize }: PickedAttachment,
): Partial<ClaimItem> => ({
  ecr_attachments_attributes: [
    ...(files ?? []),
    {
      attachment: base64,
      attachment_file_name: fileName,
      attachment_file_size: fileSize,
    },
  ],
});

/** A stored file is marked for the service to delete, a new one leaves the list. */
export function removeFile(
  { ecr_attachments_attributes: files }: ClaimItem,
  removed: ClaimFile,
): Partial<ClaimItem> {
  const left = (files ?? []).flatMap((file) => {
    if (file !== removed) return file;
    return file.id ? { ...file, _destroy: true } : [];
  });
  return { ecr_attachments_attributes: left.length > 0 ? left : null };
}
