/*
 * Returns a press handler that checks the stored session, notes the first opening and then
 * navigates to the assistant.
 */
import { jLogger } from '@/core/logging/jLogger';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getStorage } from '@/core/storage/getStorage';
import { PersistStorageKeysEnum } from '@/core/storage/storageKeys';
import { getKelviBaseUrl } from '@/data/assistant/assistantChatUtils';

/** Opens the assistant. The first time on this device, it shows its welcome. */
export function useOpenAssistant(): () => void {
  const navigation = useAppNavigation();
  return function onChatBotIconPressed() {
    // Storage is read at each press, not while rendering, so the handler sees the current session.
    const { accessToken, slug, persist } = getStorage();
    if (!accessToken || !slug || !getKelviBaseUrl()) {
      jLogger.error(undefined, 'Kelvo AI opened without a session or a base URL');
      return;
    }
    // The flag is read before it is set, or no session would count as the first. A press stopped
    // by the check above leaves it unset.
    const isFirstSession = !persist.getBoolean(PersistStorageKeysEnum.HAS_OPENED_KELVO_AI);
    if (isFirstSession) persist.set(PersistStorageKeysEnum.HAS_OPENED_KELVO_AI, true);
    navigation.navigate('KelvoAiScreen', { isFirstSession });
  };
}
