/*
 * Collects a one-time code and passes it to `verify`, which picks the matching request from the
 * flags in the store. The screen itself doesn't know which of the two it serves. The code can be
 * sent from the keyboard or with the button in the footer.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OtpCodeInput } from '@/components/fields/OtpCodeInput/OtpCodeInput';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { useWageVerification } from './useWageVerification';

/**
 * The input and the check for a complete code share this value, so they can't disagree.
 */
const LENGTH = 4;

/** Asks for the code that activates wage access, or confirms a request for wages. */
export default function VerifyIdentityScreen() {
  const { t } = useTranslation();
  // Shows only the end of the number: "+1" and "5550123" give "+1**123". Missing parts become
  // empty text, so without a user just "**" is left.
  const phone = useCurrentUser(
    (user) => `${user?.country_phone_code ?? ''}**${user?.telephone?.slice(-3) ?? ''}`,
  );
  const [code, setCode] = useState('');
  const { verify, isBusy } = useWageVerification();
  // Guards both ways to submit. While a request runs, the keyboard has no submit handler and the
  // button is disabled, so neither sends the code again.
  const isComplete = code.length === LENGTH && !isBusy;
  return (
    <ScreenLayout topBarLabel={t('label.verify_identity')}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={styles.texts}>
          <Typography variant="headlineSmall">{t('label.just_one_more_step')}</Typography>
          <Typography appearance="secondary">
            {t('label.enter_the_otp', { employee_phone: keepLeftToRight(phone) })}
          </Typography>
        </View>
        <OtpCodeInput
          length={LENGTH}
          accessibilityLabel={t('label.verify_identity')}
          onChangeText={setCode}
          onSubmitEditing={isComplete ? () => verify(code) : undefined}
        />
      </ScrollView>
      <FooterBar>
        <Button
          text={t('label.verify_now')}
          loading={isBusy}
          disabled={!isComplete}
          onPress={() => verify(code)}
        />
      </FooterBar>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  page: { gap: 32, padding: layoutPadding },
  texts: { gap: 8 },
});
