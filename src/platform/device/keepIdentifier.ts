type Place = { read: () => string | null | undefined; write: (identifier: string) => void };

/** Made with the first use, and the same for as long as its place lasts. */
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
