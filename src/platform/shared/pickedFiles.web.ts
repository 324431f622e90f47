import type { PickedFile } from '../pickers/contract';
import { readBase64 } from './readBase64.web';

const previews = new Set<string>();

export async function toPickedFile(file: File): Promise<PickedFile> {
  const data = `data:${file.type || 'application/octet-stream'};base64,${await readBase64(file)}`;
  const uri = URL.createObjectURL(file);
  previews.add(uri);
  return { name: file.name, type: file.type, size: file.size, uri, data };
}

/** A browser keeps a file in memory until its object URL is revoked. */
export function dropPickedFiles(): void {
  for (const uri of previews) URL.revokeObjectURL(uri);
  previews.clear();
}
