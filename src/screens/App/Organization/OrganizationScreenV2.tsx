/*
 * Displays an employee's staffing record as a list of label and value rows. The hook resolves the
 * optional route user into the rows, the query state and the right to edit, and the frame receives
 * an edit handler only when that right is there.
 */
import { EmployeeRecordScreen } from '@/components/frames/EmployeeRecordScreen/EmployeeRecordScreen';
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useStaffingRecord } from '@/data/profile/useStaffingRecord';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

export default function OrganizationScreenV2({ route }: ScreenProps<'OrganizationScreen'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { user, rows, query, isEditable } = useStaffingRecord(route.params?.user);
  // Passes on the user that the hook returned, because the route parameter may be absent.
  const edit = () => navigation.navigate('EditOrganizationScreen', { user });
  return (
    <EmployeeRecordScreen
      title={t('staffing')}
      onEdit={isEditable ? edit : undefined}
      query={query}
    >
      <Typography variant="titleMedium" style={layoutSharedStyles.mb16}>
        {t('organization_info')}
      </Typography>
      {rows.map(([title, value]) => (
        <DetailRowItem key={title} title={t(title).trim()} value={value} />
      ))}
    </EmployeeRecordScreen>
  );
}
