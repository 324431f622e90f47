/*
 * Lets a user edit a profile, and saves the changes or asks for them in a request, depending on
 * the user's rights. The form starts from the profile or from a kept draft. `getPersonalUpdates`
 * compares the values with the profile and sorts the differences by right; its result enables the
 * submit button and is also what gets sent. Submitting goes through the resolver, then the check
 * for a bank, then a confirmation, and only its OK button calls `save`.
 */
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useIsReadingFile } from '@/components/fields/Attachments/filesBeingRead';
import { UploadPhoto } from '@/components/fields/UploadPhoto/UploadPhoto';
import { useFormDraft, useKeptForm } from '@/core/navigation/useFormDraft';
import type { EmployeeProfile } from '@/data/profile/EmployeeProfile';
import { isKuwaitEntity } from '@/data/profile/kuwaitAddress';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { BankFields } from './BankFields';
import { AddressFields, GeneralFields, IdentificationFields } from './PersonalFields';
import type { PersonalFormLook } from './PersonalFormLook';
import {
  findFaults,
  getStartValues,
  type PersonalEditFormValues,
  tidyNumbers,
} from './personalForm';
import { getPersonalUpdates } from './personalUpdates';
import { useEditRights } from './useEditRights';
import { useSavePersonalUpdates } from './useSavePersonalUpdates';

type Props = { userId: number; profile: EmployeeProfile; look: PersonalFormLook };

export function PersonalForm({ userId, profile, look }: Props) {
  const { Form, Section, names, isPhotoApart } = look;
  const { t } = useTranslation();
  const rights = useEditRights(userId, profile);
  const { canManagePersonal, canManageBank, canRequestChange } = rights;
  // A user who manages only bank details may neither save nor request a change of the other fields.
  const isLocked = !canManagePersonal && !canRequestChange;
  const isReadingFile = useIsReadingFile();
  // The draft, the kept form and the saving hook all get this same name, so it must not differ
  // between them. The user id keeps the drafts of different profiles apart.
  const name = `profile of ${userId}`;
  const { isSaving, save } = useSavePersonalUpdates(userId, name);
  // Always taken from the profile and never from the draft, because the faults, the kept form and
  // the check of the bank compare against what is stored.
  const start = getStartValues(profile);
  // When the profile changes, `values` resets the form. `keepDirtyValues` then spares the fields
  // that the user has edited, which would otherwise be overwritten.
  const { control, getValues, handleSubmit, setValue } = useForm<PersonalEditFormValues>({
    // Unedited fields follow the profile, which somebody else may change meanwhile.
    values: useFormDraft(name, start),
    resetOptions: { keepDirtyValues: true, keepErrors: true },
    mode: 'onTouched',
    // The values are tidied before they are checked, and `handleSubmit` passes on the tidied ones
    // that are returned here, while the fields keep what was typed. One fault is enough to hold
    // back all values.
    resolver: (typed) => {
      const values = tidyNumbers(typed);
      const faults = Object.entries(findFaults(values, start, canManagePersonal));
      const errors = faults.map(([name, fault]) => [name, { type: 'validate', message: t(fault) }]);
      return faults.length > 0
        ? { values: {}, errors: Object.fromEntries(errors) }
        : { values, errors: {} };
    },
  });
  useKeptForm({ name, start, getValues });
  const values = useWatch({ control }) as PersonalEditFormValues;
  // Depends on the rights too: an edit that none of them covers gives no updates, and the button
  // stays disabled.
  const isChanged = Object.keys(getPersonalUpdates(values, profile, rights)).length > 0;
  const payment = profile.payment_details;

  const submit = handleSubmit((valid) => {
    const updates = getPersonalUpdates(valid, profile, rights);
    // The present bank is in the profile's country.
    const isPresentBank = payment?.bank_name_i18n && valid.bank_location === start.bank_location;
    // An empty `bank_id` is normal as long as the present bank stays, since `BankFields` sets none
    // for it. Once the location differs from the one at the start, a bank must be chosen.
    const isBankKnown = Boolean(isPresentBank || valid.bank_id);
    // The account is in the changeset under one of two keys. `{ iban: 'SA2' }` makes
    // `account_number` 'SA2' through the default; with neither key it is undefined, and no bank is
    // needed. A cleared account is an empty text and still needs one. For a direct edit,
    // `isBankKnown` is handed to `save` instead.
    const { iban, account_number = iban } = updates.request?.changeset ?? {};
    if (account_number !== undefined && !isBankKnown) {
      return alerts.alert(t('kindly_select_bank_name_first'));
    }
    const message =
      canRequestChange && !canManagePersonal
        ? t('information_change_request_message')
        : t('are_you_sure_to_edit_profile');
    alerts.alert(t('attention'), message, [
      { text: t('cancel'), style: 'cancel' },
      { text: t('ok'), onPress: () => void save(updates, isBankKnown) },
    ]);
  });

  // Built once and placed either in a section of its own or among the general fields. The `key`
  // follows the picture, so that a new one mounts a new `Avatar` without state from the last.
  const photo = (
    <View style={styles.photo}>
      <Avatar
        key={values.avatar || profile.avatar}
        size="xxl"
        source={values.avatar || profile.avatar}
        name={[profile.first_name, profile.last_name].filter(Boolean).join(' ')}
      />
      {isLocked ? null : (
        <UploadPhoto
          onChange={(name, data) => {
            // Both values must be marked as dirty. Otherwise a reset to a newer profile would drop
            // the chosen photo.
            setValue('avatar_file_name', name, { shouldDirty: true });
            setValue('avatar', data, { shouldDirty: true });
          }}
        />
      )}
    </View>
  );

  return (
    <Form
      submitText={canManagePersonal ? t('save') : t('submit_changes')}
      isSubmitDisabled={!isChanged || isReadingFile}
      isBusy={isSaving}
      onSubmit={() => void submit()}
    >
      {isPhotoApart ? <Section>{photo}</Section> : null}
      <Section title={t('general')}>
        {isPhotoApart ? null : photo}
        <GeneralFields
          control={control}
          managesPerson={canManagePersonal}
          isLocked={isLocked}
          names={names}
        />
      </Section>
      {canManagePersonal && (
        <IdentificationFields
          control={control}
          Section={Section}
          documentType={profile.identification_info?.document_type_i18n}
        />
      )}
      <AddressFields
        control={control}
        isLocked={isLocked}
        Section={Section}
        isKuwait={isKuwaitEntity(profile.entity_country_code)}
      />
      {payment?.payment_type === 'Bank' && (canManageBank || canRequestChange) && (
        <Section title={t('bank_details')}>
          <BankFields control={control} payment={payment} />
        </Section>
      )}
    </Form>
  );
}

const styles = StyleSheet.create({ photo: { alignItems: 'center', gap: 12 } });
