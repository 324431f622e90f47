/*
 * Renders the form with which asset types are requested. The form's employee determines the
 * organization entity, and that entity determines which types are loaded and offered. The picked
 * types live in the form's values, not in this component.
 */
import { useAnswer } from '@/core/store/useAnswer';
import { useOrganizationEntityListFilterId } from '@/data/permissions/organizationEntityParams';
import { assetsTypesLoad } from '@/data/requests/asset/assetRequestActions';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { AssetsField } from '../../form/AssetsField';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { assetForm } from './assetForm';

export default function AssetsRequest({ params }: RequestFormProps) {
  const form = useRequestForm(assetForm, { params });
  const user = useCurrentUser();
  // The user's own record is passed on whole; for another employee only the id is known here.
  const { organizationEntityId, isOrganizationEntityReady } = useOrganizationEntityListFilterId(
    form.employeeId === user?.id ? user : { id: form.employeeId },
  );
  // Null means that the lookup ended without an entity, undefined that it is still running, which
  // isAwaited also reports.
  const types = useAnswer(
    assetsTypesLoad,
    isOrganizationEntityReady ? (organizationEntityId ?? null) : undefined,
  );
  return (
    <RequestForm form={form} needs={[types]} isAwaited={!isOrganizationEntityReady}>
      <AssetsField
        offered={types.data?.data?.asset_types}
        chosen={form.values.chosen}
        onChange={(chosen) => form.set({ chosen })}
      />
    </RequestForm>
  );
}
