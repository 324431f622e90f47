/*
 * Edits the job title, employment type, department, business unit, location and grade of an
 * employee. The values from the profile are the baseline: the difference from them enables the
 * submit button and forms the body of the request. Submitting first asks for confirmation, then
 * saves, and leaves the form only on success. Some lookups are narrowed to the organization entity
 * of the employee and wait until it is known.
 */
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { LookupField } from '@/components/fields/LookupField/LookupField';
import { EditForm } from '@/components/frames/EditForm/EditForm';
import { useFormDraft, useKeptForm } from '@/core/navigation/useFormDraft';
import { useFormExit } from '@/core/navigation/useFormExit';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useOrganizationEntityListFilterId } from '@/data/permissions/organizationEntityParams';
import type { EmployeeProfile } from '@/data/profile/EmployeeProfile';
import { editOrganizationData } from '@/data/profile/profileEdits';
import { getUser } from '@/data/session/getUser';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { FormSection } from '@/requests/form/FormSection';
import { deepDiff } from '@/utils/deepDiff';
import { getStaffing } from './getStaffing';

/**
 * The assigned record as an item of its list, so that the field has a label before the list loads.
 */
const getStart = (record: EmployeeProfile['grade']) =>
  record ? { id: record.id, name: record.name_i18n ?? '' } : undefined;

type Props = { userId: number; profile: EmployeeProfile };

export function StaffingForm({ userId, profile }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const signedInId = useCurrentUser((employee) => employee?.id);
  const [isSaving, setIsSaving] = useState(false);
  const leave = useFormExit(isSaving);
  // The draft is stored and found again under this name, so both hooks must get the same one. The
  // id in it keeps the drafts of different employees apart.
  const name = `staffing of ${userId}`;
  const start = getStaffing(profile);
  const { control, getValues } = useForm({
    // The profile may be changed by somebody else while the form is open: fields that were not
    // edited here then take the new values.
    values: useFormDraft(name, start),
    resetOptions: { keepDirtyValues: true },
  });
  useKeptForm({ name, start, getValues });
  const values = useWatch({ control });
  // Compares with the profile and not with the restored draft, so a draft with edits can be
  // submitted at once. Setting a field back to its first value empties the difference and disables
  // the button again.
  const isChanged = Object.keys(deepDiff(values, start)).length > 0;

  const { organization_entity } = profile;
  const { organizationEntityId, isOrganizationEntityReady } = useOrganizationEntityListFilterId({
    id: userId,
    organization_entity,
  });
  // For lists that depend on the organization entity. `enabled` holds the request back until the
  // id is settled, because a list loaded earlier would be unfiltered. Entity 4 gives `{ filter: {
  // organization_entity_id: 4 } }`; if it is settled that there is no id, the whole list is
  // loaded.
  const narrowed = {
    control,
    itemValue: 'id',
    params: organizationEntityId
      ? { filter: { organization_entity_id: organizationEntityId } }
      : undefined,
    enabled: isOrganizationEntityReady,
  } as const;
  // For lists that are the same whatever the organization entity, so they need not wait for it.
  const common = { control, itemValue: 'id' } as const;

  async function save() {
    setIsSaving(true);
    // Only the differences are sent, so fields that were not edited here do not overwrite what
    // somebody else has saved in the meantime.
    const body = { employee: deepDiff(getValues(), start) };
    // The dispatched thunk resolves even when the request fails, so the outcome has to be matched.
    // `isSaving` is reset before that check, which makes the form usable again after a failure,
    // with the edits still in it.
    const outcome = await dispatch(editOrganizationData({ userId, body }));
    setIsSaving(false);
    if (!editOrganizationData.fulfilled.match(outcome)) return;
    // The profile shows the user's job title, which may have changed.
    if (userId === signedInId) void dispatch(getUser());
    // Does not wait for the user to be reloaded: that request goes on after the form has closed.
    leave();
  }

  // Saving starts only from the OK button. Cancelling leaves the values as they are.
  const askToSave = () =>
    alerts.alert(t('attention'), t('are_you_sure_to_edit_profile'), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('ok'), onPress: () => void save() },
    ]);

  // Each `startItem` must carry the property that `itemLabel` names. That is why the location is
  // built by hand with `address_i18n`, while the other fields use `getStart`, which supplies
  // `name`.
  return (
    <EditForm
      submitText={t('submit_changes')}
      isSubmitDisabled={!isChanged}
      isBusy={isSaving}
      onSubmit={askToSave}
    >
      <FormSection title={t('staffin_info')}>
        <LookupField
          {...common}
          name="job_title_id"
          startItem={getStart(profile.job_title)}
          lookup="job_titles"
          itemLabel="name"
          label={t('job_title')}
        />
        <LookupField
          {...narrowed}
          name="employment_type_id"
          startItem={getStart(profile.employment_type)}
          lookup="employment_types"
          itemLabel="name"
          label={t('employment_type').trim()}
        />
        <LookupField
          {...narrowed}
          name="department_id"
          startItem={getStart(profile.department)}
          lookup="departments"
          itemLabel="name"
          label={t('department')}
        />
        <LookupField
          {...common}
          name="business_unit_id"
          startItem={getStart(profile.business_unit)}
          lookup="business_units"
          itemLabel="name"
          label={t('business_unit')}
        />
        <LookupField
          {...common}
          name="location_id"
          startItem={
            profile.location
              ? { id: profile.location.id, address_i18n: profile.location.address_i18n ?? '' }
              : undefined
          }
          lookup="locations"
          itemLabel="address_i18n"
          label={t('location')}
        />
        <LookupField
          {...narrowed}
          name="grade_id"
          startItem={getStart(profile.grade)}
          lookup="grades"
          itemLabel="name"
          label={t('grade')}
          placeholder={t('select_grade')}
        />
      </FormSection>
    </EditForm>
  );
}
