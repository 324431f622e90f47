import { hashKey } from '@tanstack/react-query';
import { toWriteFilters } from '@/core/query/runWrite';
import { PUNCH_WRITE } from '@/data/punch/useGeofencePunchMutation';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';

/** Says that a press has sent no punch. Closes with the next punch, whose success it would deny. */
export const toastNoPunch = (description?: string) =>
  Toast.info({
    about: hashKey(toWriteFilters(PUNCH_WRITE.name).mutationKey),
    title: t('label.punch_not_recorded'),
    description,
  });
