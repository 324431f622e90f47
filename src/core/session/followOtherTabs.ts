import { direction } from '@/platform/direction';
import { keyValue } from '@/platform/keyValue';
import { ProfileTokenKeysEnum } from '../storage/storageKeys';

/**
 * Browser tabs share one session. When somebody signs in or out in another tab, this one restarts.
 * Otherwise it would still show the previous user and later end the new session. A renewed token
 * needs no restart.
 */
export function followOtherTabs(): void {
  keyValue.follow('profile', ({ key, wasThere, isThere }) => {
    if (key === ProfileTokenKeysEnum.ACCESS_TOKEN && wasThere !== isThere) direction.restart();
  });
}
