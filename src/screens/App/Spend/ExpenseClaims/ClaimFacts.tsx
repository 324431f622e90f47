/*
 * Lays out the facts of one loaded claim from top to bottom: person, receipt, compliance warning,
 * status and purchase, amounts, linked report and reason. It loads nothing itself; what the claim
 * lacks is shown with the placeholder text. The only navigation is the link to the report, which
 * goes back if that report is the screen just below. The PDF touch handlers are passed on to the
 * receipt preview, so that the surrounding screen can react to them.
 */
import { View } from 'react-native';
import { FactRow } from '@/components/lists/FactRow/FactRow';
import { ExpenseAlertBanner } from '@/components/messages/ExpenseAlertBanner/ExpenseAlertBanner';
import { isRightBelow } from '@/core/navigation/isRightBelow';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { type ExpenseScope, getTranslatedClaimStatus } from '@/data/spend/spendStatuses';
import { getDayText, NOTHING } from '@/data/spend/spendTexts';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { SpendPerson } from '../SpendPerson';
import { CheckBadge } from '../shared/CheckBadge';
import { ClaimStatusView } from '../shared/ClaimStatusView';
import { LinkedReport } from '../shared/LinkedReport';
import { getReceipt } from '../shared/Receipt';
import { type PdfTouches, ReceiptPreview } from '../shared/ReceiptPreview';
import { ClaimAmounts } from './ClaimAmounts';

/**
 * `scope` isn't used for the display; it is handed on to the report screen.
 */
type Props = { claim: ExpenseClaimRecord; scope: ExpenseScope } & PdfTouches;

export function ClaimFacts({ claim, scope, ...touches }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // The id of the report stands on the claim itself, so the link works even if the nested `report`
  // is absent. The nested one only adds the title, the status and the preferred requester name.
  const { valid, compliance, status, expense_report: report, expense_report_id } = claim;
  // The warning needs a valid claim whose compliance check ended in an explicit `false`. A check
  // that is absent or has no result yet gives no banner, and neither does a failed one without a
  // reason text.
  const reason = valid?.value && compliance?.value === false && compliance.reason_i18n;
  const openReport = () => {
    // The link gets no handler without an id; this check also narrows the type for the calls
    // below.
    if (!expense_report_id) return;
    const id = expense_report_id;
    // Going back avoids a second copy of the same report on the stack. From report 12 to this
    // claim and on to its report, the user lands on the first report 12; from a list or another
    // report, the screen is opened anew.
    if (isRightBelow(navigation, { names: ['ReportDetailScreen'], param: 'report_id', id })) {
      return navigation.goBack();
    }
    // Stays `undefined` when the claim came without its nested report.
    const report_status = report?.status;
    navigation.navigate('ReportDetailScreen', {
      report_id: expense_report_id,
      scope,
      report_status,
    });
  };
  return (
    <>
      <SpendPerson
        name={report?.requester_name ?? claim.requester_name}
        employeeId={claim.employee_id}
      />
      <Separator />
      <ReceiptPreview receipt={getReceipt(claim)} {...touches} />
      {reason ? <ExpenseAlertBanner status="warning" message={reason} /> : null}
      <View style={layoutSharedStyles.gap16}>
        <FactRow label={t('spend.label.status')}>
          <ClaimStatusView statusType={status} statusTitleI18n={getTranslatedClaimStatus(status)} />
          <CheckBadge valid={valid} compliance={compliance} />
        </FactRow>
        <FactRow
          label={t('spend.label.date_of_purchase')}
          value={getDayText(claim.purchase_date)}
        />
        <FactRow label={t('spend.label.category')} value={claim.category || NOTHING} />
        <FactRow label={t('spend.label.merchant_name')} value={claim.merchant || NOTHING} />
      </View>
      <Separator />
      <ClaimAmounts claim={claim} />
      <Separator />
      <View style={layoutSharedStyles.gap8}>
        <Typography variant="titleSmall">{t('report')}</Typography>
        <LinkedReport title={report?.title} onPress={expense_report_id ? openReport : undefined} />
      </View>
      <Separator />
      <View style={layoutSharedStyles.gap8}>
        <Typography variant="titleSmall">{t('spend.label.reason_for_purchase')}</Typography>
        <Typography appearance="secondary">{claim.description || NOTHING}</Typography>
      </View>
    </>
  );
}
