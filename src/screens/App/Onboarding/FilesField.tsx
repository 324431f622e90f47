/*
 * Lets a person attach files to a form field and remove them again. The value lives in the form: a
 * single object or null for a field of the kind "file", an array for other kinds. Inside this
 * component it is always handled as an array, which toFiles produces on reading and change
 * converts back on writing. Picked files pass from the picker through toAttachmentValue and two
 * checks before change adds them; deleting goes through change as well.
 */
import { useFormContext } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { AttachmentView } from '@/components/fields/Attachments/AttachmentView';
import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import { UploadBox } from '@/components/fields/Attachments/UploadBox';
import { useAttachmentPicker } from '@/components/fields/Attachments/useAttachmentPicker';
import { FieldLabel } from '@/components/fields/FieldLabel/FieldLabel';
import { FieldMessage } from '@/components/fields/FieldMessage/FieldMessage';
import { useFormField } from '@/components/fields/useFormField';
import { ActionSheet } from '@/components/sheets/ActionSheet/ActionSheet';
import { getCompleteFiles, type OnboardingAttachmentValue } from '@/data/onboarding/employeeDocs';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { writeFileSize } from '@/utils/fileSizes';
import type { StepField } from './StepField';

/**
 * Applies to fields with several files; a single field is cut to one.
 */
const LIMIT = 10;

/** For a document with several files, the service expects only content and file name. */
const toAttachmentValue = (
  { fileName, base64, type }: PickedAttachment,
  isSingle: boolean,
): OnboardingAttachmentValue => ({
  data: base64,
  filename: fileName,
  ...(isSingle ? { name: fileName, content_type: type } : {}),
});

/** In Base64, four characters encode three bytes. */
const getSize = ({ data }: OnboardingAttachmentValue) =>
  ((data.length - data.indexOf(',') - 1) * 3) / 4;

/** Takes one file or several, depending on the kind of the field. */
export function FilesField({ field }: { field: StepField }) {
  const { t } = useTranslation();
  const { value, setValue, ref, error } = useFormField({ name: field.name });
  const { getValues } = useFormContext();
  const isSingle = field.kind === 'file';
  // Wraps a single value in an array, so that the code below needs no separate case for it. The
  // result holds only what getCompleteFiles lets through.
  const toFiles = (given: unknown) => getCompleteFiles(isSingle ? [given] : given);
  const files = toFiles(value);

  /**
   * Several files may be read before the next render, so each change starts from the form's current
   * value.
   */
  function change(by: (present: OnboardingAttachmentValue[]) => OnboardingAttachmentValue[]) {
    // Reads from the form and not from the files of this render: with two files finishing one
    // after the other, the second would otherwise overwrite the first.
    const changed = by(toFiles(getValues(field.name)));
    // An emptied single field becomes null, while an emptied field with several files becomes an
    // empty array.
    setValue(isSingle ? (changed[0] ?? null) : changed);
  }

  const { reading, open, sheet } = useAttachmentPicker((picked) => {
    // A file without content has nothing after the comma of its data, so getSize gives 0 and the
    // file is left out. Eight characters after the comma would give 8 * 3 / 4 = 6 bytes.
    const added = getCompleteFiles(picked.map((file) => toAttachmentValue(file, isSingle))).filter(
      (file) => getSize(file) > 0,
    );
    // Shows one message for the whole selection, however many of its files were left out. The
    // remaining ones are still added.
    if (added.length < picked.length) {
      Toast.danger({ description: t('label.404_title') });
    }
    if (added.length === 0) return;
    // Present files come first, so the cut hits the newest: 8 present and 4 added make 12, of
    // which the last 2 are dropped.
    change((present) => [...present, ...added].slice(0, isSingle ? 1 : LIMIT));
  }, false);

  return (
    <View ref={ref}>
      <FieldLabel label={field.label} isRequired={field.isRequired} />
      <View style={styles.files}>
        {files.map((file, index) => (
          <AttachmentView
            key={index}
            name={file.filename}
            size={writeFileSize(getSize(file), t)}
            paddingStyle={styles.file}
            showDelete
            onPressDelete={() => change((present) => present.filter((_, place) => place !== index))}
          />
        ))}
        {reading.map((name, index) => (
          <AttachmentView key={index} name={name} size=" " paddingStyle={styles.file} isBusy />
        ))}
        {isSingle && files.length + reading.length > 0 ? null : (
          <UploadBox onPress={open} isFull={files.length >= LIMIT} />
        )}
      </View>
      <FieldMessage
        error={error ?? (field.isLost && files.length === 0 ? t('label.attach_again') : undefined)}
      />
      <ActionSheet {...sheet} />
    </View>
  );
}

const styles = StyleSheet.create({ files: { gap: 12 }, file: { padding: 12 } });
