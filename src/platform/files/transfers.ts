let clearings = 0;

export function endTransfers(): void {
  clearings += 1;
}

/**
 * The content of a remote file. Whoever asked before the files were cleared has signed out: nothing is
 * kept, opened or said any more, so the answer never comes.
 */
export async function transfer<Content>(load: () => Promise<Content>): Promise<Content> {
  const asked = clearings;
  try {
    const content = await load();
    if (asked === clearings) return content;
  } catch (failure) {
    if (asked === clearings) throw failure;
  }
  return new Promise(() => {});
}
