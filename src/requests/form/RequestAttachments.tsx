import { type Control, useController } from 'react-hook-form';
import { View } from 'react-native';
import { UploadAttachment } from '@/components/fields/Attachments/UploadAttachment';
import { FieldLabel } from '@/components/fields/FieldLabel/FieldLabel';
import { FieldMessage } from '@/components/fields/FieldMessage/FieldMessage';
import { useTranslation } from '@/i18n/useTranslation';
import type { SharedValues } from './RequestFormSettings';

type Props = {
  control: Control<SharedValues>;
  isReadOnly?: boolean;
  isSingle?: boolean;
  /** Says so above the files; else they need no label. */
  isRequired?: boolean;
  /** Another file is about to be listed. */
  onPick?: () => void;
};

/** The request's files: those that it has, and those that come along. */
export function RequestAttachments({
  control,
  isReadOnly,
  isSingle = false,
  isRequired = false,
  onPick,
}: Props) {
  const { t } = useTranslation();
  const { field: kept } = useController({ control, name: 'kept' });
  const { field: picked, fieldState } = useController({ control, name: 'picked' });
  return (
    <View>
      {isRequired ? <FieldLabel label={t('label.attachment')} isRequired /> : null}
      <UploadAttachment
        disabled={isReadOnly}
        isMultipale={!isSingle}
        selectedAttachment={kept.value}
        initial={picked.value}
        onPick={onPick}
        onChange={picked.onChange}
        onAttachmentDelete={(removed) =>
          kept.onChange(
            kept.value?.map((one) => (one === removed ? { ...one, delete: true } : one)),
          )
        }
      />
      <FieldMessage error={fieldState.error?.message} />
    </View>
  );
}
