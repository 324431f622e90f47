/*
 * Shows the app's languages as one radio group in which a row and the radio inside it start the
 * same change. `useChangeLanguage` supplies the current language, the function that changes it and
 * a busy flag. While that flag is set, the rows and radios are disabled and a loading modal is
 * shown, so no second change can be started from here.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useChangeLanguage } from '@/data/session/useChangeLanguage';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Radio } from '@/design-system/Radio/Radio';
import { Typography } from '@/design-system/Typography/Typography';
import { LANGUAGES } from '@/i18n/LANGUAGES';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * The `Pressable` is kept out of the accessibility tree and the tab order, so that the labelled
 * radio is the control there, while a touch anywhere on the row still works.
 */
export default function LanguageSettingsScreen() {
  const { t } = useTranslation();
  // The checked radio follows `currentLanguage` and no copy is held here, so the mark moves only
  // when the hook reports another language.
  const { currentLanguage, changingLang, changeLanguage } = useChangeLanguage();
  return (
    <ScreenLayout topBarLabel={t('language')}>
      <View accessibilityRole="radiogroup" accessibilityLabel={t('language')} style={styles.list}>
        {LANGUAGES.map(({ code, label }) => (
          <Pressable
            key={code}
            accessible={false}
            tabIndex={-1}
            disabled={changingLang}
            onPress={() => changeLanguage(code)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Typography variant="titleSmall" accessibilityRole="text">
              {label}
            </Typography>
            <Radio
              value={code}
              checked={code === currentLanguage}
              disabled={changingLang}
              accessibilityLabel={label}
              onChange={changeLanguage}
            />
          </Pressable>
        ))}
      </View>
      <LoadingModal loading={changingLang} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: layoutPadding, paddingTop: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
  },
  pressed: { opacity: 0.6 },
});
