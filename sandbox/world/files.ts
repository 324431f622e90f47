import { Misuse, notFound, refuse } from './Refusal.ts';
import { nextId, type World, worldState } from './World.ts';
import { words } from './words.ts';

export type StoredFile = { id: number; name: string; type: string; data: Buffer };

const getFiles = worldState(() => new Map<number, StoredFile>());

export function storeFile(world: World, name: string, type: string, data: Buffer): StoredFile {
  const file = { id: nextId(world), name, type, data };
  getFiles(world).set(file.id, file);
  return file;
}

/** Stores what a form sends as "data:<type>;base64,<text>"; the type may be missing. */
export function storeDataUri(world: World, name: string, uri: string): StoredFile {
  const match = /^data:([^,]*?)(?:;base64)?,(.*)$/s.exec(uri);
  if (!match?.[2]) {
    refuse(words(`The file "${name}" is empty.`, `الملف "${name}" فارغ.`));
  }
  const type = match[1] || 'application/octet-stream';
  return storeFile(world, name, type, Buffer.from(match[2], 'base64'));
}

export const getFile = (world: World, id: number): StoredFile =>
  getFiles(world).get(id) ?? notFound();

export const fileUrl = (world: World, { id, name }: StoredFile) =>
  `${world.address}/files/${id}/${encodeURIComponent(name)}`;

/** The record of a file that people can't remove, which has no id. */
export function publishedFile(world: World, file: StoredFile) {
  const { id, ...record } = fileRecord(world, file);
  return record;
}

export const fileRecord = (world: World, file: StoredFile) => ({
  id: file.id,
  name: file.name,
  size: file.data.length,
  url: fileUrl(world, file),
  content_type: file.type,
});

/** One file of a form: new ones carry their content, stored ones their id. */
type SentAttachment = {
  id?: number | undefined;
  delete?: boolean | undefined;
  data?: string | null | undefined;
  filename?: string | undefined;
};

/** Stored files stay as they are unless marked for deletion. */
export function takeAttachments(
  world: World,
  sent: SentAttachment[] | undefined,
  stored: StoredFile[] = [],
): StoredFile[] {
  if (!sent) return stored;
  const removed = new Set(sent.filter((file) => file.delete).map(({ id }) => id));
  const added = sent.filter(({ id }) => id === undefined);
  for (const { id } of sent) {
    if (id !== undefined && !stored.some((file) => file.id === id)) {
      throw new Misuse(`The request has no attachment ${id}`);
    }
  }
  return [
    ...stored.filter(({ id }) => !removed.has(id)),
    ...added.map(({ filename = 'file', data }) => storeDataUri(world, filename, data ?? '')),
  ];
}
