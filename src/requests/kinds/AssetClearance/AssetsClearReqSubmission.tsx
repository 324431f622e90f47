/*
 * Renders the form with which an employee gives assets back. It offers the employee_assets that
 * are loaded for the form's employee and keeps the picked ones in the form's values.
 */
import { useAnswer } from '@/core/store/useAnswer';
import { getAssetsClearTypes } from '@/data/requests/asset/assetRequestActions';
import { AssetsField } from '../../form/AssetsField';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { assetClearanceForm } from './assetClearanceForm';

export default function AssetsClearReqSubmission({ params }: RequestFormProps) {
  const form = useRequestForm(assetClearanceForm, { params });
  // Until the answer is there, `offered` below is undefined; `needs` hands the answer's state to
  // RequestForm.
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
