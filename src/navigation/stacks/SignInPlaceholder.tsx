/*
 * A minimal sign-in form that keeps its three fields in local state. Pressing the button first
 * validates the company and then signs in with the slug that came back, so the second request
 * depends on the first.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { validateCompany } from '@/data/session/companyActions';
import { signIn } from '@/data/session/signInActions';
import { Button } from '@/design-system/Button/Button';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 24, gap: 12 },
  input: { height: 44, borderWidth: 1, borderColor: '#dddde7', borderRadius: 8, padding: 12 },
});

/** Lets people in until the sign-in screens are built. */
export default function SignInPlaceholder() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ authUser }) => authUser.company.slug);
  // The stored slug only seeds the field on mount. A later change in the store doesn't overwrite
  // what the person has typed.
  const [company, setCompany] = useState(known ?? '');
  const [login, setLogin] = useState('');
  const [password, setPassword] = useState('');

  const enter = async () => {
    // `unwrap` turns a rejected validation into an exception, so `signIn` isn't dispatched for a
    // company that failed. The button's handler drops that exception, and the fields keep their
    // contents for another try.
    const { data } = await dispatch(validateCompany({ company_name: company })).unwrap();
    // The slug from the response wins over the typed text: if "Acme" is typed and the response
    // holds "acme", "acme" is sent. The typed text is used only if the response has no slug.
    await dispatch(signIn({ login, password, slug: data.slug ?? company, type: 'android' }));
  };

  return (
    <View style={styles.screen}>
      <Typography variant="headlineSmall">{t('label.log_in')}</Typography>
      <TextInput
        style={styles.input}
        aria-label="Company"
        placeholder="Company"
        value={company}
        onChangeText={setCompany}
      />
      <TextInput
        style={styles.input}
        aria-label={t('label.email')}
        placeholder={t('label.email')}
        value={login}
        onChangeText={setLogin}
      />
      <TextInput
        style={styles.input}
        aria-label={t('password')}
        placeholder={t('password')}
        secureTextEntry
        value={password}
        onChangeText={setPassword}
      />
      <Button text={t('sign_in')} onPress={() => void enter().catch(() => undefined)} />
    </View>
  );
}
