/*
 * Lays out an open leave request from top to bottom: Seha verification if there is one, length and
 * balances, ticket, reason, visa, overlapping colleagues, loans and assets. Most sections get
 * their content from builders or from the request's source, while LeaveBalance and SehaLeaveId
 * take no props. Permissions for the employee decide on loans and assets, and the presence of a
 * Seha request decides which of the two Seha blocks appears.
 */
import { StyleSheet, View } from 'react-native';
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { LeaveFacts } from '@/data/requests/leave/LeaveFacts';
import { useRequestDetailsPermissions } from '@/data/requests/rights/useRequestDetailsPermissions';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '@/requests/details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '@/requests/details/blocks/RequestsV2DetailsReasonSection';
import { getExitReEntryVisaProperties } from '@/requests/details/builders/getExitReEntryVisaProperties';
import { getRequestReason } from '@/requests/details/builders/getRequestReason';
import { getTripTicketProperties } from '@/requests/details/builders/getTripTicketProperties';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';
import { getLeaveTypeLabel } from '@/requests/kinds/Leave/getLeaveTypeLabel';
import { SehaVerification } from '@/requests/seha/SehaVerification';
import { useSehaRequest } from '@/requests/seha/useSehaRequest';
import { getLocalizedName } from '@/utils/personNames';
import { ActiveLoansView } from '../../details/ActiveLoansView';
import { EmployeeOverlaps } from './EmployeeOverlaps';
import type { LeaveDetails } from './getLeaveBalances';
import { LeaveBalance } from './LeaveBalance';
import { SehaLeaveId } from './SehaLeaveId';

/** The department of the employee whom the request is for. */
type Department = {
  /**
   * Each level may be missing or null, so the department is read with optional chaining and falls
   * back to an empty string.
   */
  employee_info?: { employee?: { department?: { name_i18n?: string | null } | null } | null };
};

export default function LeaveRequestDetails() {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const details: LeaveDetails = useOpenRequest().details;
  const leave = getRequestSource<LeaveFacts & Department>(details);
  // The rights are looked up for the employee whom the request belongs to, and the ID may be
  // undefined.
  const { viewLoans, viewAssets } = useRequestDetailsPermissions(details.employee?.id);
  const { assets, employee_info } = leave;
  // Either this request is verified at the top or SehaLeaveId is shown below the ticket; the two
  // exclude each other.
  const seha = useSehaRequest();
  // Undefined for a leave of full days, which leaves the third type label falsy. A value other
  // than second_half is labelled as the first half.
  const half = details.half_day_leave?.time;
  // The request's own label comes first, and the source's is used when that one is empty.
  const type = getLeaveTypeLabel(details) || getLeaveTypeLabel(leave);
  // The ticket's items are an empty list unless the leave requires a ticket, even if ticket_info
  // is filled in. Loans need just the permission, so ActiveLoansView may receive an empty list,
  // whereas assets need the permission and at least one item. The assets use a ternary because a
  // bare 0 from length would be rendered as text, which React Native rejects outside a text
  // component.
  return (
    <RequestViewFrame
      typeLabels={[
        t('leave'),
        type,
        half && t(half === 'second_half' ? 'second_half' : 'first_half'),
      ]}
      facts={
        details.is_require_vacation_salary
          ? [
              {
                type: 'badges',
                labelKey: 'additionalNeeds',
                badges: [{ text: t('be.payrun_event.action_name.vacation_salary_calculation') }],
              },
            ]
          : []
      }
    >
      {seha ? (
        <View style={[styles.seha, { backgroundColor: theme.WHITE }]}>
          <SehaVerification request={seha} />
        </View>
      ) : null}
      <LeaveBalance />
      <RequestsV2DetailsPropertiesSection
        title={t('flightTicket')}
        items={leave.require_ticket ? getTripTicketProperties(leave.ticket_info) : []}
      />
      {seha ? null : <SehaLeaveId />}
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      <RequestsV2DetailsPropertiesSection
        title={t('exit_reEntry_visa')}
        items={getExitReEntryVisaProperties(details)}
      />
      <EmployeeOverlaps
        colleagues={leave.team_on_leave ?? []}
        department={employee_info?.employee?.department?.name_i18n ?? ''}
      />
      {viewLoans ? (
        <ActiveLoansView isStatusColoured active_loans={leave.active_loans ?? []} />
      ) : null}
      {viewAssets && assets?.length ? (
        <RequestsV2DetailsPropertiesSection
          title={t('employee_assets_allocated')}
          items={[
            {
              type: 'badges',
              labelKey: 'asset_items',
              badges: assets.map(({ asset_type }) => ({ text: getLocalizedName(asset_type) })),
            },
          ]}
        />
      ) : null}
    </RequestViewFrame>
  );
}

/**
 * Adds side padding to the Seha block, which stands directly in the frame and gets its background
 * from the theme.
 */
const styles = StyleSheet.create({ seha: { paddingHorizontal: 16 } });
