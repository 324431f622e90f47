import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormExit } from '@/core/navigation/useFormExit';
import { followDraft } from '@/core/session/sentDrafts';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import {
  createInfoChangeRequest,
  editPersonalData,
  UpdateAdminBankDetails,
} from '@/data/profile/profileEdits';
import { getUser } from '@/data/session/getUser';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { formatInEnglish } from '@/utils/dateFormats';
import type { PersonalUpdates } from './personalUpdates';

type Outcome = { meta: { requestStatus: 'fulfilled' | 'rejected' } };
type Sending = Promise<Outcome> & { unwrap: () => Promise<unknown> };

/** Sends all changes, and leaves the screen once the service has accepted them. */
export function useSavePersonalUpdates(userId: number, draft: string) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [isSaving, setIsSaving] = useState(false);
  const leave = useFormExit(isSaving);
  // Writes that the service has accepted. When only some of them are refused, saving again must not
  // repeat the others: a new bank or request doesn't appear in the profile at once.
  const accepted = useRef<Partial<Record<keyof PersonalUpdates, string>>>({});

  async function send(
    kind: keyof PersonalUpdates,
    update: object | undefined,
    write: () => Promise<Outcome>,
  ): Promise<boolean> {
    const content = JSON.stringify(update);
    if (!update || accepted.current[kind] === content) return true;
    const { meta } = await write();
    const isAccepted = meta.requestStatus === 'fulfilled';
    if (isAccepted) accepted.current[kind] = content;
    return isAccepted;
  }

  /** Marks the draft as sent, since the service would file a repeated request a second time. */
  function follow(sending: Sending): Promise<Outcome> {
    void followDraft(draft, sending.unwrap()).catch(() => undefined);
    return sending;
  }

  async function changeBank(bank_detail: PersonalUpdates['bank'] = {}) {
    const compensation_changes = {
      effective_date: formatInEnglish(dayjs(), 'YYYY-MM-DD'),
      reason: t('Updated_via_mobile_app'),
      compensation_changeset: { bank_detail },
    };
    return follow(dispatch(UpdateAdminBankDetails({ userId, body: { compensation_changes } })));
  }

  /** The bank account is only sent with a known bank; the other changes are sent in any case. */
  async function save({ edit, bank, request }: PersonalUpdates, isBankKnown: boolean) {
    setIsSaving(true);
    const outcomes = await Promise.all([
      send('edit', edit, async () =>
        dispatch(editPersonalData({ userId, data: edit ?? { address_attributes: {} } })),
      ),
      isBankKnown ? send('bank', bank, () => changeBank(bank)) : !bank,
      send('request', request, async () =>
        follow(
          dispatch(
            createInfoChangeRequest({ userId, info_change_request: request ?? { changeset: {} } }),
          ),
        ),
      ),
    ]);
    setIsSaving(false);
    if (bank && !isBankKnown) alerts.alert(t('kindly_select_bank_name_first'));
    // The greeting on the home screen shows the user's name, which may have changed.
    if (edit) void dispatch(getUser());
    if (!outcomes.every(Boolean)) return;
    // Shown by the profile, unless another screen was opened above. The other writes say it anyway.
    if (!bank && !request && !navigation.isFocused()) {
      Toast.success({ description: t('updated_succefully') });
    }
    leave();
  }

  return { isSaving, save };
}
