import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { normalize } from '@/design-system/text/normalize';
import { StepView } from '@/platform/stepView';
import { ActionSheet } from '../../sheets/ActionSheet/ActionSheet';
import { AttachmentView } from './AttachmentView';
import type { ExistingAttachment, PickedAttachment } from './PickedAttachment';
import { PickedRow } from './PickedRow';
import { UploadBox } from './UploadBox';
import { useAttachmentPicker } from './useAttachmentPicker';
import { usePickedAttachments } from './usePickedAttachments';

const LIMIT = 10;

type Props<Existing extends ExistingAttachment> = {
  /** Called with the whole list of picked files after each change. */
  onChange?: (attachments: PickedAttachment[]) => void;
  /** Called before the picked file is added to the list. */
  onPick?: () => void;
  /** Files that the form already has when the component mounts. */
  initial?: readonly PickedAttachment[];
  onlyPhoto?: boolean;
  /** A list of files, or a single one. */
  isMultipale?: boolean;
  /** Attachments that the service already has. */
  selectedAttachment?: readonly Existing[] | null;
  /**
   * Called with the removed existing attachment; in single mode also with the removed picked one,
   * in a list.
   */
  onAttachmentDelete?: (removed: Existing | readonly PickedAttachment[]) => void;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
};

/** Lets a form attach photographs and documents. */
export function UploadAttachment<Existing extends ExistingAttachment>({
  onChange,
  onPick,
  initial,
  onlyPhoto = false,
  isMultipale = true,
  selectedAttachment,
  onAttachmentDelete,
  style,
  disabled = false,
}: Props<Existing>) {
  const tellPicked = useEffectEvent(() => onPick?.());
  const { picked, add, remove } = usePickedAttachments(onChange, isMultipale ? LIMIT : 1, initial);
  // After a removal, another button is in the same place, which a double press must not hit.
  const [removals, setRemovals] = useState(0);
  const countRemoval = () => setRemovals((count) => count + 1);
  const { reading, open, sheet } = useAttachmentPicker(add, onlyPhoto);
  useEffect(() => {
    if (reading.length > 0) tellPicked();
  }, [reading]);

  const existing = (isMultipale ? selectedAttachment : selectedAttachment?.slice(0, 1))
    ?.filter((attachment) => !attachment.delete)
    .map((attachment, index) => (
      <View key={attachment.url || index} style={isMultipale && styles.existing}>
        <AttachmentView
          name={attachment.name ?? ''}
          size={attachment.size}
          url={attachment.url}
          paddingStyle={styles.padding}
          showDelete={!disabled}
          onPressDelete={() => {
            countRemoval();
            onAttachmentDelete?.(attachment);
          }}
        />
      </View>
    ));

  if (!isMultipale) {
    const [file] = picked;
    if (existing?.length) return <StepView step={removals}>{existing}</StepView>;
    if (reading[0]) return <PickedRow attachment={{ fileName: reading[0] }} />;
    if (file) {
      const onDelete = () => {
        countRemoval();
        onAttachmentDelete?.(picked);
        remove(file);
      };
      return (
        <StepView step={removals}>
          <PickedRow attachment={file} onDelete={onDelete} />
        </StepView>
      );
    }
  }
  return (
    <StepView step={removals}>
      {disabled ? null : (
        <UploadBox
          onPress={open}
          isFull={picked.length + reading.length >= LIMIT}
          style={isMultipale ? style : undefined}
        />
      )}
      {picked.map((attachment) => (
        <PickedRow
          key={attachment.uri}
          attachment={attachment}
          hasBar
          onDelete={() => {
            countRemoval();
            remove(attachment);
          }}
        />
      ))}
      {reading.map((fileName, index) => (
        <PickedRow key={index} attachment={{ fileName }} hasBar />
      ))}
      {existing}
      <ActionSheet {...sheet} />
    </StepView>
  );
}

const styles = StyleSheet.create({
  existing: { marginTop: 16 },
  padding: { paddingVertical: normalize(10), paddingHorizontal: normalize(14) },
});
