import { View } from 'react-native';
import type { SehaBanner, SehaViewModel } from '@/data/requests/seha/getSehaViewModel';
import type { SehaShowRequest } from '@/data/requests/seha/parseSehaShowRequest';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { stripHtml } from '@/utils/stripHtml';
import { SehaBeneficiaryId } from './SehaBeneficiaryId';
import { SehaIdForm } from './SehaIdForm';
import { SehaVerificationBanner } from './SehaVerificationBanner';
import { type SehaIdFormState, useSehaIdForm } from './useSehaIdForm';
import type { ShownBeneficiary } from './useSehaVerification';

type Props = {
  request: SehaShowRequest;
  beneficiary: ShownBeneficiary;
  /** Absent for those who may only see what is wrong. */
  action?: SehaViewModel['action'];
};

function getBeneficiaryBanner(
  { issue, complaint }: ShownBeneficiary,
  { isEmpty, hasTried }: SehaIdFormState,
): SehaBanner | undefined {
  if (complaint) return { color: 'danger', text: stripHtml(complaint) };
  if (issue === 'invalid') return { color: 'danger', text: 'seha_beneficiary_id_invalid' };
  if (issue !== 'missing') return undefined;
  const isUntouched = isEmpty && !hasTried;
  return {
    color: 'info',
    text: isUntouched ? 'seha_beneficiary_id_empty' : 'seha_beneficiary_id_missing',
  };
}

/** Another check: whom it is about, and the ID of the report. */
export function SehaVerificationFooter({ request, beneficiary, action }: Props) {
  const form = useSehaIdForm(request, beneficiary);
  const { issue } = beneficiary;
  const banner = getBeneficiaryBanner(beneficiary, form);
  const isPersonShown = request.status === 'not_found' || !!issue;
  return (
    <View style={layoutSharedStyles.gap16}>
      {banner ? <SehaVerificationBanner banner={banner} /> : null}
      {isPersonShown ? (
        <SehaBeneficiaryId
          employeeId={request.employeeId}
          beneficiary={beneficiary}
          isMissed={issue === 'missing' && (form.hasTried || form.isValid)}
        />
      ) : null}
      {action ? (
        <SehaIdForm
          form={form}
          isBesideButton={!isPersonShown}
          submitText={action === 'verify' && issue !== 'invalid' ? 'seha_verify' : 'seha_retry'}
        />
      ) : null}
    </View>
  );
}
