import { EmployeeRecordScreen } from '@/components/frames/EmployeeRecordScreen/EmployeeRecordScreen';
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getPath } from '@/core/telemetry/getPath';
import { useHasPermission } from '@/data/permissions/useHasPermission';
import type { EmployeeProfile } from '@/data/profile/EmployeeProfile';
import { useEmployeeProfile } from '@/data/profile/useEmployeeProfile';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { longTextHandler } from '@/utils/texts';

const getRows = (profile: EmployeeProfile): [TranslationKey, string | null | undefined][] => [
  ['joiningDate', profile.joining_date],
  ['job_title', profile.job_title?.name_i18n],
  ['employment_type', profile.employment_type?.name_i18n],
  ['department', profile.department?.name_i18n],
  ['business_unit', profile.business_unit?.name_i18n],
  ['location', profile.location?.address_i18n],
  ['grade', profile.grade?.name_i18n],
  ['line_manager', longTextHandler(profile.line_manager?.name_i18n)],
];

/** Where in the company somebody works. */
export default function OrganizationScreenV2({ route }: ScreenProps<'OrganizationScreen'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const signedIn = useCurrentUser();
  const user = route.params?.user ?? signedIn;
  usePageView('OrganizationScreen', getPath.OrganizationScreen, user?.id);
  const { profile, ...query } = useEmployeeProfile(user?.id);
  const isEditable = useHasPermission('manage_personal_and_organization_information', user?.id);

  return (
    <EmployeeRecordScreen
      title={t('staffing')}
      onEdit={
        isEditable && !query.isLoading && !query.error
          ? () => navigation.navigate('EditOrganizationScreen', { user })
          : undefined
      }
      query={query}
    >
      <Typography variant="titleMedium" style={layoutSharedStyles.mb16}>
        {t('organization_info')}
      </Typography>
      {getRows(profile).map(([title, value]) => (
        <DetailRowItem key={title} title={t(title)} value={value} />
      ))}
    </EmployeeRecordScreen>
  );
}
