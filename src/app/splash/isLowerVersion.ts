const VERSION = /^(\d+)\.(\d+)\.(\d+)(?:-([0-9A-Za-z.-]+))?(?:\+.*)?$/;

function compareParts(one: string, other: string): number {
  const areNumbers = /^\d+$/.test(one) && /^\d+$/.test(other);
  if (areNumbers) return Number(one) - Number(other);
  // A number ranks below a word, and words are compared by their characters.
  return one < other ? -1 : Number(one > other);
}

function comparePreRelease(one = '', other = ''): number {
  if (!one || !other) return Number(!one) - Number(!other);
  const [parts, others] = [one.split('.'), other.split('.')];
  for (const [index, part] of parts.entries()) {
    const counterpart = others[index];
    if (counterpart === undefined) return 1;
    const difference = compareParts(part, counterpart);
    if (difference !== 0) return difference;
  }
  return parts.length - others.length;
}

/** Whether the first version comes before the second; never when one of them isn't a version. */
export function isLowerVersion(version: string, other: string): boolean {
  const [one, two] = [VERSION.exec(version), VERSION.exec(other)];
  if (!one || !two) return false;
  for (const index of [1, 2, 3]) {
    const difference = Number(one[index]) - Number(two[index]);
    if (difference !== 0) return difference < 0;
  }
  return comparePreRelease(one[4], two[4]) < 0;
}
