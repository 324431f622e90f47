/*
 * Shows an employee's personal details, grouped into titled sections inside a shared record frame.
 * The route's user goes into usePersonalRecord, getPersonalSections turns the resulting profile
 * into sections of label and value pairs, and each pair becomes one row. Titles and labels are
 * translation keys and also serve as React keys, so titles must differ from each other, and so
 * must the labels within a section.
 */
import { Fragment } from 'react';
import { ProfileItemViewCustom } from '@/components/lists/ProfileItemView/ProfileItemView';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getPersonalSections } from '@/data/profile/getPersonalSections';
import { usePersonalRecord } from '@/data/profile/usePersonalRecord';
import { useTranslation } from '@/i18n/useTranslation';
import { FirstGenerationRecordScreen } from '../widgets/FirstGenerationRecordScreen/FirstGenerationRecordScreen';
import { SectionTitle } from '../widgets/SectionTitle/SectionTitle';

export default function PersonalScreen({ route }: ScreenProps<'PersonalScreen'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { user, profile, query, isEditable } = usePersonalRecord(route.params?.user);
  // Passed to the frame only while isEditable holds; otherwise onEdit is undefined.
  const edit = () => navigation.navigate('EditPersonalScreen', { user });
  return (
    <FirstGenerationRecordScreen
      title={t('personal')}
      onEdit={isEditable ? edit : undefined}
      query={query}
    >
      {getPersonalSections(profile).map(({ title, rows }) => (
        <Fragment key={title}>
          <SectionTitle text={t(title)} />
          {rows.map(([label, value]) => (
            <ProfileItemViewCustom
              key={label}
              title={t(label)}
              value={value}
              underLine={label !== 'telephone'}
            />
          ))}
        </Fragment>
      ))}
    </FirstGenerationRecordScreen>
  );
}
