/*
 * Puts together what is needed before another check: a banner about the ID number, the number
 * itself and the form for the report's ID. `useSehaIdForm` holds the form state, which the banner
 * and the missing-number error read too, so an attempt to submit changes all three parts. Each
 * part is shown on its own condition.
 */
import { View } from 'react-native';
import {
  getSehaBeneficiaryBannerKind,
  SEHA_BENEFICIARY_COPY,
  shouldShowSehaBeneficiaryMissingFieldError,
} from '@/data/requests/seha/sehaBeneficiaryRules';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { t } from '@/i18n/i18n';
import { SehaBeneficiaryId } from './SehaBeneficiaryId';
import { SehaIdForm } from './SehaIdForm';
import { SehaVerificationBanner } from './SehaVerificationBanner';
import { buildSehaBanner, type SehaBanner } from './sehaViewModelBuilders';
import { type SehaIdFormState, useSehaIdForm } from './useSehaIdForm';
import type { SehaRateLimit } from './useSehaLimit';
import type { SehaVerificationModel, ShownBeneficiary } from './useSehaVerification';

type Props = {
  model: SehaVerificationModel;
  beneficiary: ShownBeneficiary;
  rateLimit: SehaRateLimit | null | undefined;
};

/**
 * Seha's own complaint wins over an issue found in the number, and with neither there is no
 * banner.
 */
function getBeneficiaryBanner(
  { issue, complaint }: ShownBeneficiary,
  { isEmpty, hasTried }: SehaIdFormState,
): SehaBanner | undefined {
  if (complaint) return buildSehaBanner('danger', complaint);
  if (!issue) return undefined;
  // The kind depends on the form as well as the issue, and it also names the text: "invalid" reads
  // the `invalidBanner` entry and turns the banner red, while other kinds are blue information.
  const kind = getSehaBeneficiaryBannerKind(issue, isEmpty, hasTried);
  return buildSehaBanner(
    kind === 'invalid' ? 'danger' : 'info',
    t(SEHA_BENEFICIARY_COPY[`${kind}Banner`]),
  );
}

/** Fields for another check: the employee's ID number and the ID of the report. */
export function SehaVerificationFooter({ model, beneficiary, rateLimit }: Props) {
  // Called even when there is no action and so no form on screen, because hooks can't be
  // conditional and the banner needs `isEmpty` and `hasTried`.
  const form = useSehaIdForm(model, beneficiary, rateLimit);
  const { action, employeeId, footer } = model;
  const { issue, failure, complaint } = beneficiary;
  const banner = getBeneficiaryBanner(beneficiary, form);
  // An issue or a failed lookup shows the number even if the footer model doesn't ask for it. The
  // form then stacks its button; without the number it has room for a single line.
  const isPersonShown = !!footer?.showNationalId || !!issue || !!failure;
  return (
    <View style={layoutSharedStyles.gap16}>
      {banner ? <SehaVerificationBanner banner={banner} /> : null}
      {isPersonShown ? (
        <SehaBeneficiaryId
          employeeId={employeeId}
          beneficiary={beneficiary}
          isMissed={shouldShowSehaBeneficiaryMissingFieldError({
            documentMissing: issue === 'missing',
            submitAttempted: form.hasTried,
            sehaLeaveIdValid: form.isValid,
            backendError: complaint,
          })}
        />
      ) : null}
      {action ? (
        <SehaIdForm
          form={form}
          isBesideButton={!isPersonShown}
          submitText={
            action === 'verify' && beneficiary.submitIssue !== 'invalid'
              ? 'seha_verify'
              : 'seha_retry'
          }
        />
      ) : null}
    </View>
  );
}
