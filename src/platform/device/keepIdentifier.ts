type Place = { read: () => string | null | undefined; write: (identifier: string) => void };

/** Returns the stored identifier, or creates and stores one at the first call. */
export function keepIdentifier(
  { read, write }: Place,
  getRandomBytes: (count: number) => Uint8Array,
): string {
  const kept = read();
  if (kept) return kept;
  const bytes = getRandomBytes(8);
  const made = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  write(made);
  return made;
}
