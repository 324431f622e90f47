/*
 * Displays an employee's personal record: an avatar on top, then titled groups of label and value
 * rows. The hook resolves the optional route user into a profile, a query state and the right to
 * edit. The profile is then split into sections, whose titles and labels are translation keys that
 * get translated here.
 */
import { StyleSheet, View } from 'react-native';
import { EmployeeRecordScreen } from '@/components/frames/EmployeeRecordScreen/EmployeeRecordScreen';
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getPersonalSections } from '@/data/profile/getPersonalSections';
import { usePersonalRecord } from '@/data/profile/usePersonalRecord';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

export default function PersonalScreenV2({ route }: ScreenProps<'PersonalScreen'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { user, profile, query, isEditable } = usePersonalRecord(route.params?.user);
  const edit = () => navigation.navigate('EditPersonalScreen', { user });
  // Read without a check, so the hook has to return a profile object on every render.
  const { avatar, first_name, last_name } = profile;

  // Dropping empty name parts before joining avoids a stray space: with no last name, "Sara" stays
  // "Sara" and not "Sara ". The avatar's key is its source, so a changed picture mounts a new
  // avatar.
  return (
    <EmployeeRecordScreen
      title={t('personal')}
      onEdit={isEditable ? edit : undefined}
      query={query}
    >
      <Avatar
        key={avatar}
        size="xxl"
        source={avatar}
        name={[first_name, last_name].filter(Boolean).join(' ')}
        style={styles.avatar}
      />
      {getPersonalSections(profile).map(({ title, rows }) => (
        <View key={title}>
          <Separator />
          <Typography variant="titleMedium" style={styles.title}>
            {t(title)}
          </Typography>
          {rows.map(([label, value]) => (
            // Four lines, because the end of a long address matters as much as its start.
            <DetailRowItem key={label} title={t(label)} value={value} numberOfLines={4} />
          ))}
        </View>
      ))}
    </EmployeeRecordScreen>
  );
}

const styles = StyleSheet.create({
  avatar: { alignSelf: 'center', marginBottom: 16 },
  title: { marginVertical: 16 },
});
