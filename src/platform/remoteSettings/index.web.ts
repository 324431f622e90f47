import type { RemoteSettings } from './contract';
import { RemoteValues } from './RemoteValues';

/** Milliseconds between two requests for changed values, sent while there is a listener. */
const UPDATE_INTERVAL = 5000;

const values = new RemoteValues();

async function fetchValues(): Promise<string[]> {
  const answer = await fetch('/remote-settings.json', {
    cache: 'no-store',
    signal: AbortSignal.timeout(30_000),
  });
  if (!answer.ok) throw new Error(`Remote settings answered ${answer.status}`);
  return values.activate(await answer.json());
}

export const remoteSettings: RemoteSettings = {
  setDefaults: values.setDefaults,
  // The minimum interval between fetches is ignored: the file comes from the client's own server.
  setFetchSettings: async () => undefined,
  fetchAndActivate: async () => {
    await fetchValues();
  },
  getValue: values.getValue,
  onUpdate: (onKeys, onError) => {
    const timer = setInterval(async () => {
      try {
        const keys = await fetchValues();
        if (keys.length > 0) onKeys(keys);
      } catch (error) {
        onError(error as Error);
      }
    }, UPDATE_INTERVAL);
    return () => clearInterval(timer);
  },
};
