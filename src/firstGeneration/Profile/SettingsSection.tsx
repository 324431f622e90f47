/*
 * Lists the settings rows: language, optional switches and support chat, password, sign-out and
 * the version. The actions and the language state come from the parent as props, while the only
 * state held here is whether the password dialog is open. Rows for the redesign, the support chat
 * and biometric sign-in appear only when the matching flag in actions is set.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LanguagePicker } from '@/components/fields/LanguagePicker/LanguagePicker';
import { ProfileItemView } from '@/components/lists/ProfileItemView/ProfileItemView';
import { useOTAVersion } from '@/core/device/useOTAVersion';
import type { useProfileActions } from '@/data/profile/useProfileActions';
import type { useChangeLanguage } from '@/data/session/useChangeLanguage';
import { drawings } from '@/design-system/images/drawings';
import { images } from '@/design-system/images/images';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionTitle } from '../widgets/SectionTitle/SectionTitle';
import { ChangePasswordModal } from './ChangePasswordModal';

/**
 * Both types are derived from the hooks that supply the values, so a change to what a hook returns
 * shows up here as a type error and not as a silent mismatch.
 */
type Props = {
  actions: ReturnType<typeof useProfileActions>;
  /**
   * Must be the same hook result that the parent holds. The parent reads changingLang from it for
   * its loading modal, so calling useChangeLanguage again here would give the picker a result of
   * its own.
   */
  language: ReturnType<typeof useChangeLanguage>;
};

/** Shown only on the signed-in employee's own profile. */
export function SettingsSection({ actions, language }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { appVersion } = useOTAVersion();
  // The password row sets this and the dialog's onClose clears it. The dialog stays in the tree in
  // both states and is told through isVisible whether to show.
  const [isPasswordOpen, setIsPasswordOpen] = useState(false);
  // Each of the two groups carries its own availability flag, current value and toggle. The
  // switches show isEnabled directly and keep no copy, so they change only when the hook reports a
  // new value.
  const { redesign, biometric } = actions;
  // Handlers wrapped in void start asynchronous work whose result the row does not wait for.
  // Sign-out is the last row, which is why it has no underline, and a row added after it would
  // need that changed.
  return (
    <>
      <SectionTitle text={t('label.settings')} />
      <LanguagePicker language={language} />
      {redesign.isOffered && (
        <ProfileItemView
          Icon={drawings.device}
          // biome-ignore lint/plugin: not translated, because only testers see this row
          title="Redesign [DEV/Beta only]"
          hideChevron
          toggleSwitch
          toggleValue={redesign.isEnabled}
          onPress={redesign.toggle}
        />
      )}
      {actions.isChatSupportEnabled && (
        <ProfileItemView
          Icon={drawings.detail}
          title={t('contact_us')}
          onPress={() => void actions.openSupportChat()}
        />
      )}
      {biometric.isAvailable && (
        <ProfileItemView
          Icon={drawings.biometric}
          title={t('label.enable_biometric_sign-in')}
          isNewItem
          hideChevron
          toggleSwitch
          toggleValue={biometric.isEnabled}
          onPress={() => void biometric.toggle()}
        />
      )}
      <ProfileItemView
        Icon={drawings.lock}
        title={t('change_password')}
        onPress={() => setIsPasswordOpen(true)}
      />
      <ProfileItemView
        Icon={images.logOutIcon}
        title={t('logout')}
        tintColor={appColors.Error500}
        hideChevron
        underLine={false}
        onPress={actions.askToSignOut}
      />
      <CustomText
        text={`version: ${appVersion}`}
        style={[TextStyles(theme).textRegular14Gray500, styles.version]}
      />
      <ChangePasswordModal isVisible={isPasswordOpen} onClose={() => setIsPasswordOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({ version: { marginTop: 16, textAlign: 'center' } });
