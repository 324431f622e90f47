/*
 * Shows the photo of a form field in a large avatar, with the upload control and any message
 * beside it. A new photo is written to the form, and the avatar follows from that value.
 */
import { StyleSheet, View } from 'react-native';
import { FieldMessage } from '@/components/fields/FieldMessage/FieldMessage';
import { UploadPhoto } from '@/components/fields/UploadPhoto/UploadPhoto';
import { useFormField } from '@/components/fields/useFormField';
import { hasValidAttachmentValue } from '@/data/onboarding/employeeDocs';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { useTranslation } from '@/i18n/useTranslation';
import type { StepField } from './StepField';

export function PhotoField({ field }: { field: StepField }) {
  const { value, setValue, ref, error } = useFormField({ name: field.name });
  const { t } = useTranslation();
  const name = useCurrentUser((employee) => employee?.full_name_i18n);
  // Without a valid attachment this is undefined, and the avatar has only the name to go by.
  const photo = hasValidAttachmentValue(value) ? value.data : undefined;
  // The data serves as the key, so a new photo mounts a fresh avatar. The request to attach again
  // disappears once a photo is there, and a validation error takes precedence over it.
  return (
    <View ref={ref} style={styles.photo}>
      <Avatar key={photo} size="xxl" source={photo} name={name} />
      <View>
        <UploadPhoto
          isRequired={field.isRequired}
          onChange={(filename, data) => setValue({ data, filename })}
        />
        <FieldMessage
          error={error ?? (field.isLost && !photo ? t('label.attach_again') : undefined)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
