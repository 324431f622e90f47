import { print } from './sendChange';

type Entry = { id?: number };

/**
 * The stored entries of a list, with what was changed in the form or added to it after `sent`, the
 * printed entries at that time. Entries without an id are new.
 */
export function joinEntries<One extends Entry>(
  stored: readonly One[],
  entered: readonly One[],
  sent: readonly string[],
): One[] {
  const known = [...sent];
  const later = entered.filter((entry) => {
    const place = known.indexOf(print(entry));
    if (place >= 0) known.splice(place, 1);
    return place < 0;
  });
  return [
    ...stored.map((entry) => later.find(({ id }) => id !== undefined && id === entry.id) ?? entry),
    ...later.filter(({ id }) => id === undefined),
  ];
}
