import { changeLang } from '@/core/language/changeLang';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { getStorage } from '@/core/storage/getStorage';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import type { Locale } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { changeLanguageAPI } from './profileActions';
import { useCurrentUser } from './useCurrentUser';

type Options = {
  /** Also sends a language that the client already uses. */
  isSentAgain?: boolean;
};

/** Changes the language of the client and of the texts that the service sends. */
export function useChangeLanguage({ isSentAgain = false }: Options = {}) {
  const dispatch = useAppDispatch();
  const userId = useCurrentUser((employee) => employee?.id);
  const { locale: currentLanguage } = useTranslation();
  const { isInFlight: changingLang, run } = useInFlightLock();

  async function change(language: Locale, employeeId: number) {
    const choice = { employee_configuration: { value: language }, userId: employeeId };
    const outcome = await dispatch(changeLanguageAPI(choice));
    if (!changeLanguageAPI.fulfilled.match(outcome)) return;
    getStorage().langPreference = { language, preference: true };
    // `changingLang` stays true until the client has restarted, so that nothing can be pressed in
    // between.
    await changeLang(language, true);
  }

  function changeLanguage(language: Locale) {
    if (userId === undefined || (language === currentLanguage && !isSentAgain)) return;
    run(() => change(language, userId));
  }

  return { currentLanguage, changingLang, changeLanguage };
}
