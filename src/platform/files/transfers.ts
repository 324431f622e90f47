let clearings = 0;

export function endTransfers(): void {
  clearings += 1;
}

/**
 * Loads a remote file. When the files are cleared meanwhile, the person has signed out: the promise
 * then never settles, so that the caller neither stores nor opens the file nor reports an error.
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
