/*
 * Shows the employee's name above the time tracker card and a logout button. The name comes from
 * the store's `authUser`, and the button dispatches `signOut` there.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { signOut } from '@/data/session/signOut';
import { Button } from '@/design-system/Button/Button';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { TimeTrackerCard } from '@/screens/App/HomeV3/TimeTracker/TimeTrackerCard';

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', gap: 16, padding: 16 },
});

/** The signed-in person's first screen until the home screen is built. */
export default function HomePlaceholder() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // `employee` may be absent, for which the name is simply left blank. The card and the logout
  // button don't depend on it, so signing out still works.
  const employee = useAppSelector(({ authUser }) => authUser.employee);
  return (
    <View style={styles.screen}>
      <Typography variant="headlineSmall">{employee?.full_name_i18n}</Typography>
      <TimeTrackerCard />
      <Button text={t('logout')} onPress={() => void dispatch(signOut())} />
    </View>
  );
}
