/*
 * Sends a person's changes as up to three requests side by side: edited data, bank details and a
 * change request. Parts that are absent are skipped. The saving flag stays on until all requests
 * have settled, and a rejected one keeps the screen open.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import {
  createInfoChangeRequest,
  editPersonalData,
  UpdateAdminBankDetails,
} from '@/data/profile/profileEdits';
import { getUser } from '@/data/session/getUser';
import { useTranslation } from '@/i18n/useTranslation';
import { formatInEnglish } from '@/utils/dateFormats';
import type { PersonalUpdates } from './personalUpdates';

/** Sends what was changed, and leaves the screen once all of it has arrived. */
export function useSavePersonalUpdates(userId: number) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [isSaving, setIsSaving] = useState(false);

  async function save({ edit, bank, request }: PersonalUpdates) {
    setIsSaving(true);
    const compensation_changes = {
      effective_date: formatInEnglish(dayjs(), 'YYYY-MM-DD'),
      reason: t('Updated_via_mobile_app'),
      compensation_changeset: { bank_detail: bank ?? {} },
    };
    // An absent part puts its falsy value into the array, which Promise.all passes through as it
    // is.
    const outcomes = await Promise.all([
      edit && dispatch(editPersonalData({ userId, data: edit })),
      bank && dispatch(UpdateAdminBankDetails({ userId, body: { compensation_changes } })),
      request && dispatch(createInfoChangeRequest({ userId, info_change_request: request })),
    ]);
    setIsSaving(false);
    // Who changed their own name reads it in the greeting.
    if (edit) void dispatch(getUser());
    // A skipped part has no status and so counts as done. If only bank is set, its outcome alone
    // decides.
    const isDone = outcomes.every((outcome) => outcome?.meta.requestStatus !== 'rejected');
    // The user may have left during the requests, and going back then would close a different
    // screen.
    if (isDone && navigation.isFocused()) navigation.goBack();
  }

  return { isSaving, save };
}
