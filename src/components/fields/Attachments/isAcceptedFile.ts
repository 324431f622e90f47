import type { PickedFile } from '@/platform/pickers/contract';
import {
  getSafeExtensionFromContentType,
  getSafeExtensionFromFileName,
  getSpecificContentType,
} from '@/utils/safeFileNames';

/** File extensions that can't be derived from the name of the type. */
const ENDINGS: Readonly<Record<string, readonly string[]>> = {
  'application/vnd.ms-excel': ['xls'],
  'image/*': ['jpg', 'jpeg', 'png', 'gif', 'heic'],
};

const getEndings = (type: string) => ENDINGS[type] ?? [getSafeExtensionFromContentType(type)];

/** `image/*` matches every type that begins with `image/`. */
const matches = (type: string | undefined, accepted: string) =>
  accepted.endsWith('/*') ? type?.startsWith(accepted.slice(0, -1)) : type === accepted;

/**
 * Needed since the system's file dialog also offers "all files". Some systems report no type or one
 * of their own, so a file is also accepted by its extension. A file with neither is accepted.
 */
export function isAcceptedFile(
  { name, type }: Pick<PickedFile, 'name' | 'type'>,
  accepted: readonly string[],
): boolean {
  const reported = getSpecificContentType(type);
  const ending = getSafeExtensionFromFileName(name);
  if (!reported && !ending) return true;
  return accepted.some(
    (one) => matches(reported, one) || (ending && getEndings(one).includes(ending)),
  );
}
