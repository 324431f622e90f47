import { useState } from 'react';
import { changeLang } from '@/core/language/changeLang';
import { getStorage } from '@/core/storage/getStorage';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import type { Locale } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { changeLanguageAPI } from './profileActions';
import { useCurrentUser } from './useCurrentUser';

/** The language of the client and of what the service writes to the person. */
export function useChangeLanguage() {
  const dispatch = useAppDispatch();
  const userId = useCurrentUser((employee) => employee?.id);
  const { locale: currentLanguage } = useTranslation();
  const [changingLang, setChangingLang] = useState(false);

  async function changeLanguage(language: Locale) {
    if (changingLang || language === currentLanguage || userId === undefined) return;
    setChangingLang(true);
    const choice = { employee_configuration: { value: language }, userId };
    const outcome = await dispatch(changeLanguageAPI(choice));
    if (changeLanguageAPI.fulfilled.match(outcome)) {
      getStorage().langPreference = { language, preference: true };
      // Busy until the client has started anew: nothing can be pressed in between.
      await changeLang(language, true);
    }
    setChangingLang(false);
  }

  return { currentLanguage, changingLang, changeLanguage };
}
