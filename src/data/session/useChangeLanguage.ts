import { useState } from 'react';
import { changeLang } from '@/core/language/changeLang';
import { getStorage } from '@/core/storage/getStorage';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import type { Locale } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { changeLanguageAPI } from './profileActions';
import { useCurrentUser } from './useCurrentUser';

type Options = {
  /** Tells the service also of the language that the client speaks already. */
  isSentAgain?: boolean;
};

/** The language of the client and of what the service writes to the person. */
export function useChangeLanguage({ isSentAgain = false }: Options = {}) {
  const dispatch = useAppDispatch();
  const userId = useCurrentUser((employee) => employee?.id);
  const { locale: currentLanguage } = useTranslation();
  const [changingLang, setChangingLang] = useState(false);

  async function changeLanguage(language: Locale) {
    if (changingLang || userId === undefined) return;
    if (language === currentLanguage && !isSentAgain) return;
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
