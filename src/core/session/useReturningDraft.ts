import { useEffect, useEffectEvent } from 'react';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { findSending, forgetSending } from './sentDrafts';

/**
 * Shows an alert when a restored draft was already sent and may have been received. `startAnew` has
 * to clear it. `goOn` is called when the person continues with it.
 */
export function useReturningDraft(name: string, startAnew: () => void, goOn?: () => void): void {
  const empty = useEffectEvent(startAnew);
  const keep = useEffectEvent(() => goOn?.());
  useEffect(() => {
    if (!findSending(name)) return;
    const begin = () => {
      forgetSending(name);
      empty();
    };
    alerts.alert(t('attention'), t('no_answer_came'), [
      { text: t('start_anew'), style: 'cancel', onPress: begin },
      { text: t('continue'), onPress: () => keep() },
    ]);
  }, [name]);
}
