/*
 * Lets an employee choose which of the assets they hold are to be cleared. The choice lives in the
 * form's values, while the list on offer is asked for separately.
 */
import { useAnswer } from '@/core/store/useAnswer';
import { getAssetsClearTypes } from '@/data/requests/asset/assetRequestActions';
import { AssetsField } from '../AssetsField';
import { RequestForm } from '../RequestForm';
import type { RequestFormProps } from '../RequestFormSettings';
import { useRequestForm } from '../useRequestForm';
import { assetClearanceForm } from './assetClearanceForm';

export default function AssetsClearReqSubmission({ params }: RequestFormProps) {
  const form = useRequestForm(assetClearanceForm, { params });
  // Asked with the employee the form settled on, so `useRequestForm` has to run first.
  const held = useAnswer(getAssetsClearTypes, form.employeeId);
  return (
    <RequestForm form={form} needs={[held]}>
      <AssetsField
        offered={held.data?.data?.employee_assets}
        chosen={form.values.assets}
        onChange={(assets) => form.set({ assets })}
      />
    </RequestForm>
  );
}
