import { direction } from '@/platform/direction';
import { keyValue } from '@/platform/keyValue';
import { ProfileTokenKeysEnum } from '../storage/storageKeys';

/**
 * Tabs share one session. Where another one has signed in or out, this one would go on showing the
 * former person and in the end take the new one's session away: it starts anew. A renewed token is
 * simply taken over.
 */
export function followOtherTabs(): void {
  keyValue.follow('profile', ({ key, wasThere, isThere }) => {
    if (key === ProfileTokenKeysEnum.ACCESS_TOKEN && wasThere !== isThere) direction.restart();
  });
}
