import { appState } from '@/platform/appState';
import { device } from '@/platform/device';
import { keychain } from '@/platform/keychain';

const SERVICE = 'raziziru.storage';
const KEY_LENGTH = 32;
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/** 256 is a multiple of the alphabet's 64 characters, so each is equally likely. */
function generateEncryptionKey(): string {
  return Array.from(device.getRandomBytes(KEY_LENGTH), (byte) => ALPHABET[byte % 64]).join('');
}

async function readKey(): Promise<string | null> {
  try {
    return await keychain.get(SERVICE);
  } catch (error) {
    // In the background the keychain may merely be locked: deleting the entry would lose the session.
    if (appState.current !== 'active') throw error;
    await keychain.remove(SERVICE);
    return null;
  }
}

/**
 * The key of the encrypted store. `onNewKey` is called when a new one was created, because data
 * encrypted with the old key can't be read any more.
 */
export async function getOrCreateEncryptionKey(onNewKey: () => void): Promise<string> {
  const stored = await readKey();
  if (stored?.length === KEY_LENGTH) return stored;
  const key = generateEncryptionKey();
  if (!(await keychain.set(SERVICE, key))) {
    throw new Error('Failed to persist the storage encryption key in the keychain');
  }
  onNewKey();
  return key;
}
