import { BuildConfig } from '@/core/config/BuildConfig';
import { jLogger } from '@/core/logging/jLogger';
import { whenPersonLeaves } from '@/core/session/forgetPerson';
import { supportChat } from '@/platform/supportChat';
import { shareRun } from '@/utils/shareRun';
import type { SessionEmployee } from '../session/SessionEmployee';

const ensureStarted = shareRun(() => {
  // The next person on this device must not read the conversation.
  whenPersonLeaves(supportChat.signOut);
  return supportChat.start({ channelKey: BuildConfig.SUPPORT_CHAT_KEY });
});

/** Opens the conversation with support, under the employee's name when they have a token for it. */
export async function zendeskChatInit(
  employee: Pick<SessionEmployee, 'chat_support_config'> | undefined,
): Promise<void> {
  await ensureStarted();
  const token = employee?.chat_support_config?.token;
  if (!token) return supportChat.open();
  await supportChat
    .signOut()
    .catch((failure) => jLogger.warn(failure, 'Zendesk logout failed, continuing with login'));
  try {
    await supportChat.signIn(token);
    await supportChat.open();
  } catch (failure) {
    jLogger.debugError(failure, 'startChat login error');
    throw failure;
  }
}
