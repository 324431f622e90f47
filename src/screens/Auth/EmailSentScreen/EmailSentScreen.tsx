/*
 * Confirms which address the instructions went to and offers two actions: opening the mail app and
 * sending the e-mail again. Address and company come from the route, and a resend dispatches
 * `forgetPassword` with both. The lock covers only the resend, so the mail app can be opened while
 * a request is running.
 */
import { StyleSheet } from 'react-native';
import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { toastFailure } from '@/components/messages/toastFailure';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { forgetPassword } from '@/data/session/passwordActions';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Link } from '@/design-system/Link/Link';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { HIT_SLOP } from '@/design-system/utils/constants';
import { t } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { links } from '@/platform/links';
import { Pressable } from '@/platform/pressable';

/**
 * The content is centred, which would shrink the button to its text; `alignSelf: 'stretch'` gives
 * it the full width again.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  // Without this, a long address runs out of the screen in a browser instead of wrapping.
  address: { maxWidth: '100%' },
  button: { alignSelf: 'stretch', marginTop: 24, marginBottom: 16 },
});

/** Starts a new e-mail where the device can't open the inbox. */
async function openMail() {
  // The second call runs only if the first gives a falsy result. A `mailto:` without a recipient
  // asks for an empty message. If the mailbox can't be opened but the new message can, the result
  // is true and no toast appears.
  const isOpen = (await links.openMailbox()) || (await links.open('mailto:'));
  // `t` comes from the i18n module here, because a hook can't be called outside a component.
  // Inside the screen, the `t` of `useTranslation` hides it.
  if (!isOpen) toastFailure(t('something_went_wrong'));
}

/** Says that an e-mail with instructions for a new password has been sent. */
export default function EmailSentScreen({ route }: ScreenProps<'EmailSentScreen'>) {
  // Both parameters are needed: the address is displayed and sent again, and the company's name is
  // sent as the `slug` of the request.
  const { email_address, company_name } = route.params;
  const { t } = useTranslation();
  // The resend is dispatched without `unwrap`, so a rejected action doesn't throw in this screen.
  const dispatch = useAppDispatch();
  // Without the lock, quick taps on the link could each send an e-mail. `isInFlight` also disables
  // the link, so that the wait is visible.
  const { isInFlight, run } = useInFlightLock();

  return (
    <ScreenLayout topBarLabel={t('back')}>
      <KeyboardDismisser style={styles.content}>
        <Avatar variant="icon" icon={IconEnum.Envelope} color="green" size="xxl" />
        <Typography variant="headlineSmall" align="center" style={layoutSharedStyles.mt16}>
          {t('email_is_sent')}
        </Typography>
        <Typography appearance="secondary" align="center">
          {t('we_sent_instructions_to_change_your_password_check_your_email')}
        </Typography>
        <Typography align="center" style={styles.address}>
          {t('email_sent_to')} <Typography variant="labelMedium">[{email_address}]</Typography>
        </Typography>
        <Button text={t('open_email_app')} onPress={() => void openMail()} style={styles.button} />
        <Typography appearance="secondary">{t('did_not_receive_the_email')}</Typography>
        <Pressable
          accessibilityRole="button"
          disabled={isInFlight}
          hitSlop={HIT_SLOP}
          // `sessionAlerts` shows the result.
          onPress={() =>
            run(() => dispatch(forgetPassword({ email: email_address, slug: company_name })))
          }
        >
          <Link variant="labelMedium" disabled={isInFlight}>
            {t('send_again')}
          </Link>
        </Pressable>
      </KeyboardDismisser>
    </ScreenLayout>
  );
}
