import { expect, test, vi } from 'vitest';
import { push } from '@/platform/push';
import { forgetPerson } from '../session/forgetPerson';
import { getStorage } from '../storage/getStorage';
import { dedupedInitializeMigratedStorage } from '../storage/migratedStorage';
import { registerFirebasePush, registerHuaweiPush } from './pushRegistration';

test.each([
  ['fcm', registerFirebasePush],
  ['hms', registerHuaweiPush],
] as const)(
  'a registration at %s that ends after the sign-out subscribes to no topics',
  async (service, register) => {
    await dedupedInitializeMigratedStorage();
    vi.stubGlobal('fetch', async () => new Response('{}'));
    const subscribe = vi.spyOn(push, 'subscribeToTopic').mockResolvedValue();
    const token = Promise.withResolvers<string>();
    vi.spyOn(push, 'getToken').mockReturnValueOnce(token.promise).mockResolvedValue('device');

    const late = register({ id: 42 });
    await forgetPerson();
    token.resolve('device');
    await late;
    expect(subscribe).not.toHaveBeenCalled();

    await register({ id: 43 });
    expect(getStorage().getSubscribedPushTopics(service)).toContain('kelvo_43_employee');
    expect(subscribe).toHaveBeenCalledWith(service, 'kelvo_43_employee');
  },
);
