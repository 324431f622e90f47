import { useEffect, useEffectEvent } from 'react';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { findSending, forgetSending } from './sentDrafts';

/** Says of what has come back that it was sent, and that it may have arrived. */
export function useReturningDraft(name: string, startAnew: () => void): void {
  const empty = useEffectEvent(startAnew);
  useEffect(() => {
    if (!findSending(name)) return;
    const begin = () => {
      forgetSending(name);
      empty();
    };
    alerts.alert(t('attention'), t('no_answer_came'), [
      { text: t('start_anew'), style: 'cancel', onPress: begin },
      { text: t('continue') },
    ]);
  }, [name]);
}
