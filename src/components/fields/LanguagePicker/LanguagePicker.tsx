/*
 * Shows the current language as a settings row and hands the code of a picked one to
 * `changeLanguage`. It keeps no state: the current code comes in through the prop.
 */
import type { useChangeLanguage } from '@/data/session/useChangeLanguage';
import { drawings } from '@/design-system/images/drawings';
import { LANGUAGES } from '@/i18n/LANGUAGES';
import { useTranslation } from '@/i18n/useTranslation';
import { ProfileItemView } from '../../lists/ProfileItemView/ProfileItemView';
import { DropDownModal } from '../DropDownModal/DropDownModal';

type Props = { language: ReturnType<typeof useChangeLanguage> };

/** A row of settings that opens the list of languages. */
export function LanguagePicker({ language: { currentLanguage, changeLanguage } }: Props) {
  const { t } = useTranslation();
  // Undefined if no entry of `LANGUAGES` has the current code; the row then shows its title
  // without a value.
  const current = LANGUAGES.find(({ code }) => code === currentLanguage);
  return (
    <DropDownModal
      items={LANGUAGES}
      itemValue="code"
      value={current}
      placeholder={t('language')}
      onChange={({ code }) => changeLanguage(code)}
      CustomSelectorComponent={() => (
        <ProfileItemView
          Icon={drawings.companySpace}
          title={t('language')}
          value={current?.label}
        />
      )}
    />
  );
}
