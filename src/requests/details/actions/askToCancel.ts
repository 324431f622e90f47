import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';

/** Asks for confirmation before a request is cancelled. */
export function askToCancel(cancel: () => void): void {
  alerts.alert(t('label.cancel_confirmation'), t('are_you_sure'), [
    { text: t('action.cancel'), style: 'cancel' },
    { text: t('action.cancel_request'), style: 'destructive', onPress: cancel },
  ]);
}
