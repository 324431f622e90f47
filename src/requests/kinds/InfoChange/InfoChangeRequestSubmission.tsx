/*
 * Opens the right form for a change of profile information. With a filed request it shows a form
 * for just the values which that request changes; without one it sends the user on to the
 * profile's own edit screen. Sections, fields and the photo part are all derived from the filed
 * request.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { UploadPhoto } from '@/components/fields/UploadPhoto/UploadPhoto';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { InfoChangeField } from './InfoChangeField';
import {
  changesPhoto,
  getChangedSections,
  getInfoChangeForm,
  type InfoChangeDetails,
} from './infoChangeForm';

export default function InfoChangeRequestSubmission(props: RequestFormProps) {
  // The two cases are separate components, so each can call its own hooks without conditions.
  const request = props.params.requestDetails;
  if (!request) return <ProfileEntry {...props} />;
  return <InfoChangeForm {...props} request={request as InfoChangeDetails} />;
}

/** Edits the values that a filed request would change in the profile. */
function InfoChangeForm({
  params,
  request,
}: Pick<RequestFormProps, 'params'> & { request: InfoChangeDetails }) {
  const { t } = useTranslation();
  // The settings are made from the request, because the fields to edit depend on its changes.
  const form = useRequestForm(getInfoChangeForm(request), { params });
  // A newly picked photo goes before the one in the request. The address is also the avatar's key,
  // so a different photo mounts a fresh `Avatar`.
  const photo = form.values.avatar || request.avatar;
  return (
    <RequestForm
      form={form}
      hasReason={false}
      hasAttachments={false}
      submitText={t('submit_changes')}
    >
      {changesPhoto(request) ? (
        <FormSection>
          <View style={styles.photo}>
            <Avatar key={photo} size="xxl" source={photo} name={request.employee?.full_name_i18n} />
            <UploadPhoto onChange={(avatarName, avatar) => form.set({ avatarName, avatar })} />
          </View>
        </FormSection>
      ) : null}
      {getChangedSections(request).map(({ title, fields }) => (
        <FormSection key={title} title={t(title)}>
          {fields.map((field) => (
            <InfoChangeField key={field.key} field={field} control={form.control} />
          ))}
        </FormSection>
      ))}
    </RequestForm>
  );
}

/** A new request starts in the profile's own form, which replaces this screen. */
function ProfileEntry({ params: { user_id, employee_name } }: RequestFormProps) {
  const navigation = useAppNavigation();
  // Replacing, not pushing, keeps this empty screen out of the back path; returning to it would
  // only lead forward again. Without a `user_id` the edit screen gets no params.
  const open = useEffectEvent(() =>
    navigation.replace(
      'EditPersonalScreen',
      user_id ? { user: { id: user_id, name: employee_name } } : undefined,
    ),
  );
  // Runs on mount only. The effect event reads the current params and navigation, so they need not
  // be dependencies that would trigger a second replacement.
  useEffect(() => open(), []);
  return null;
}

const styles = StyleSheet.create({ photo: { alignItems: 'center', gap: 12 } });
