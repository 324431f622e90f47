/*
 * Draws a bordered note with an icon, an optional title and a description, coloured by the kind of
 * banner. A description that offers support is rendered as rich text whose `span` part opens the
 * support chat; other descriptions are reduced to plain text. A chat that fails to open is logged
 * and reported in a toast.
 */
import { StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { zendeskChatInit } from '@/data/support/zendeskChatInit';
import { Icon } from '@/design-system/Icon/Icon';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { stripHtml } from '@/utils/stripHtml';
import type { SehaBanner } from './sehaViewModelBuilders';

/**
 * Keyed by `banner.color`. `appearance` goes to the icon, while `border` is the name of a theme
 * colour, looked up at render so that it follows the current theme. `as const` keeps the names as
 * literal types, which the theme lookup relies on.
 */
const LOOKS = {
  info: { appearance: 'stateInfo', border: 'cardBorder' },
  warning: { appearance: 'stateWarning', border: 'WARNING' },
  danger: { appearance: 'stateDanger', border: 'borderError' },
  success: { appearance: 'stateSuccess', border: 'SUCCESS_DEFAULT' },
} as const;

/** The state of the check, or what has to be done before the next one. */
export function SehaVerificationBanner({ banner }: { banner: SehaBanner }) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const signedIn = useCurrentUser();
  const { appearance, border } = LOOKS[banner.color];
  // For the support link the translation key is preferred, with its values filled in by
  // `RichText`; `description` is the fallback when there is no key.
  const { title, description, descriptionI18nKey, descriptionI18nValues } = banner;

  async function handleContactSupport() {
    try {
      // The `await` matters: without it a rejected promise would escape the `catch`, and the user
      // would see no toast.
      await zendeskChatInit(signedIn);
    } catch (failure) {
      jLogger.debugError(failure, 'Seha banner: opening support chat failed');
      toastFailure(t('label.try_again_later'));
    }
  }

  return (
    <View role="note" style={[styles.box, { borderColor: theme[border] }]}>
      <Icon icon={banner.leadingIcon} appearance={appearance} />
      <View style={styles.texts}>
        {title ? <Typography variant="titleSmall">{title}</Typography> : null}
        <Typography>
          {banner.descriptionContactSupportLink ? (
            <RichText
              text={descriptionI18nKey ?? description}
              values={descriptionI18nValues}
              tags={{
                // Trimmed so that the underline doesn't run on under spaces at the ends of the
                // tagged words.
                span: (words) => (
                  <Typography role="link" decoration="underline" onPress={handleContactSupport}>
                    {words.trim()}
                  </Typography>
                ),
              }}
            />
          ) : (
            stripHtml(description)
          )}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The start edge is 8 wide against 1 elsewhere, which makes a coloured bar on the leading side; as
 * a start width it changes sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderStartWidth: 8,
    borderRadius: 8,
  },
  texts: { flex: 1, gap: 4, alignSelf: 'center' },
});
