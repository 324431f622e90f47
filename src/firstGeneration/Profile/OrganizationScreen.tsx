/*
 * Lists the staffing details of an employee as titled rows inside a shared record frame. The
 * route's user goes into useStaffingRecord, which gives back the user, the rows, the query and
 * whether editing is allowed. The query goes to the frame, and the same user is handed on to the
 * edit screen.
 */
import { ProfileItemViewCustom } from '@/components/lists/ProfileItemView/ProfileItemView';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useStaffingRecord } from '@/data/profile/useStaffingRecord';
import { useTranslation } from '@/i18n/useTranslation';
import { FirstGenerationRecordScreen } from '../widgets/FirstGenerationRecordScreen/FirstGenerationRecordScreen';
import { SectionTitle } from '../widgets/SectionTitle/SectionTitle';

export default function OrganizationScreen({ route }: ScreenProps<'OrganizationScreen'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // The route params may be absent, so the hook must accept undefined. From here on the user it
  // returns is used, not the one in the route.
  const { user, rows, query, isEditable } = useStaffingRecord(route.params?.user);
  const edit = () => navigation.navigate('EditOrganizationScreen', { user });
  return (
    <FirstGenerationRecordScreen
      title={t('staffing')}
      onEdit={isEditable ? edit : undefined}
      query={query}
    >
      <SectionTitle text={t('organization_info')} />
      {rows.map(([title, value]) => (
        <ProfileItemViewCustom key={title} title={t(title).trim()} value={value} />
      ))}
    </FirstGenerationRecordScreen>
  );
}
