/*
 * Connects the attachment picker to two fields of the form: `kept` for files already stored with
 * the request and `picked` for new ones. The two lists change separately: picking replaces the
 * value of `picked`, while deleting a stored file only marks it in `kept`. The error shown below
 * belongs to `picked`.
 */
import { type ComponentRef, useRef } from 'react';
import { type Control, useController } from 'react-hook-form';
import { View } from 'react-native';
import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import { UploadAttachment } from '@/components/fields/Attachments/UploadAttachment';
import { FieldLabel } from '@/components/fields/FieldLabel/FieldLabel';
import { FieldMessage } from '@/components/fields/FieldMessage/FieldMessage';
import { useEmptyMark } from '@/components/fields/FormScroll/useEmptyMark';
import { useFormField } from '@/components/fields/useFormField';
import { useTranslation } from '@/i18n/useTranslation';
import type { SharedValues } from './RequestFormSettings';

type Props = {
  control: Control<SharedValues>;
  isReadOnly?: boolean;
  isSingle?: boolean;
  /** Adds a label that says so; optional attachments have none. */
  isRequired?: boolean;
  /** Called before the picked file is added to the list. */
  onPick?: () => void;
};

/** The request's stored attachments and the newly picked ones. */
export function RequestAttachments({
  control,
  isReadOnly,
  isSingle = false,
  isRequired = false,
  onPick,
}: Props) {
  const { t } = useTranslation();
  // A deleted file stays in this list as a copy with `delete: true`: of two files A and B,
  // removing A leaves A marked and B untouched. The file is found by identity, so the picker must
  // hand back the same object that it was given.
  const { field: kept } = useController({ control, name: 'kept' });
  const picked = useFormField({ control, name: 'picked' });
  const files = picked.value as PickedAttachment[];
  const place = useRef<ComponentRef<typeof View>>(null);
  // `kept` may be undefined, which counts as no stored files.
  useEmptyMark(place, isRequired && files.length === 0 && !kept.value?.length);
  return (
    <View
      ref={(view) => {
        // One view serves two refs: `place` for the empty mark and the ref of the `picked` field.
        // Dropping either assignment would leave its user without a view.
        place.current = view;
        picked.ref(view);
      }}
    >
      {isRequired ? <FieldLabel label={t('label.attachment')} isRequired /> : null}
      <UploadAttachment
        disabled={isReadOnly}
        isMultipale={!isSingle}
        selectedAttachment={kept.value}
        initial={files}
        onPick={onPick}
        onChange={picked.setValue}
        onAttachmentDelete={(removed) =>
          kept.onChange(
            kept.value?.map((one) => (one === removed ? { ...one, delete: true } : one)),
          )
        }
      />
      <FieldMessage error={picked.error} />
    </View>
  );
}
