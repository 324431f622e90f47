import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { followDraft } from '@/core/session/sentDrafts';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import {
  createInfoChangeRequest,
  editPersonalData,
  UpdateAdminBankDetails,
} from '@/data/profile/profileEdits';
import { getUser } from '@/data/session/getUser';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { formatInEnglish } from '@/utils/dateFormats';
import type { PersonalUpdates } from './personalUpdates';

type Outcome = { meta: { requestStatus: 'fulfilled' | 'rejected' } };
type Sending = Promise<Outcome> & { unwrap: () => Promise<unknown> };

/** Sends what was changed, and leaves the screen once all of it has arrived. */
export function useSavePersonalUpdates(userId: number, draft: string) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [isSaving, setIsSaving] = useState(false);
  // A bank or a request shows in the profile only later: without this, saving again after one of
  // several writes was refused would file the others twice.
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

  /** Filed twice, these would be there twice. */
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

  /** An account without its bank isn't changed, whatever else is. */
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
    // Who changed their own name reads it in the greeting.
    if (edit) void dispatch(getUser());
    if (outcomes.every(Boolean) && navigation.isFocused()) navigation.goBack();
  }

  return { isSaving, save };
}
