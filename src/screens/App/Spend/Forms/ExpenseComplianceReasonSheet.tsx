import { ConfirmSheet } from '@/components/sheets/ConfirmSheet/ConfirmSheet';
import type { ComplianceResult } from '@/data/spend/SpendRecords';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  result: ComplianceResult;
  isInReport: boolean;
  onCreate: () => void;
};

/**
 * Shows the result of the policy check for a claim. Without a report, it also says that the claim
 * stays a draft.
 */
export function ExpenseComplianceReasonSheet({ result, isInReport, onCreate, ...sheet }: Props) {
  const { t } = useTranslation();
  const { errors = [], warnings = [] } = result;
  // Errors come first, because they prevent the claim from being sent.
  const [reason] = [...errors, ...warnings];
  const createText = t(isInReport ? 'spend.label.create' : 'spend.action.create_as_draft');
  return (
    <ConfirmSheet
      {...sheet}
      icon={warnings.length > 0 ? IconEnum.TriangleExclamationSolid : undefined}
      title={t(reason ? 'spend.label.violation_policy' : 'spend.label.create_as_draft')}
      text={reason ?? t('spend.description.create_expense_as_draft_confirmation')}
      confirm={errors.length > 0 ? undefined : { text: createText, onPress: onCreate }}
      cancelText={t(errors.length > 0 ? 'spend.label.got_it' : 'spend.action.cancel')}
    />
  );
}
