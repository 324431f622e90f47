/*
 * Draws a picked file in one of two states, still being read or complete. The state isn't passed
 * as such: it follows from whether there is a delete handler. Both states take up the same room,
 * so the rows below don't move when reading ends.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { Space } from '@/design-system/layout/Space';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { normalize } from '@/design-system/text/normalize';
import { DeleteButton } from './DeleteButton';
import type { PickedAttachment } from './PickedAttachment';

type Props = {
  /**
   * Only the name and size are needed, so a file that is still being read can be shown by its name
   * alone.
   */
  attachment: Pick<PickedAttachment, 'fileName' | 'fileSize'>;
  /** Absent while the file is still being read. */
  onDelete?: () => void;
  /** The bar that says that the file is complete. */
  hasBar?: boolean;
};

/**
 * A complete file must come with `onDelete`, or it is drawn as if it were still being read.
 */
export function PickedRow({ attachment, onDelete, hasBar = false }: Props) {
  const { theme } = useAppContext();
  // The size is divided by 1000 and not rounded: 2500 gives "2.5 KB". A complete file without a
  // size shows "0 KB". During reading a space stands there instead, which keeps the height of the
  // line.
  const { fileName, fileSize = 0 } = attachment;
  const isReading = !onDelete;
  const text = TextStyles(theme);
  return (
    <View aria-busy={isReading} style={[styles.block, { borderColor: theme.PRIMARY600 }]}>
      <View style={styles.row}>
        <IconCreator Icon={drawings.document} size={24} color={theme.PRIMARY600} />
        <Space width={14} />
        <View style={styles.texts}>
          <CustomText
            text={fileName}
            numberOfLines={2}
            style={[text.textMedium12Gray500, styles.name]}
          />
          <CustomText
            text={isReading ? ' ' : `${fileSize / 1000} KB`}
            style={text.textReg12Gray600}
          />
        </View>
        <Space width={14} />
        {isReading ? (
          <ActivityIndicator color={theme.PRIMARY600} style={styles.reading} />
        ) : (
          <DeleteButton name={fileName} color={theme.PRIMARY600} onPress={onDelete} />
        )}
      </View>
      {hasBar ? (
        <View style={[styles.progress, isReading && styles.unseen]}>
          <CustomText text="100%" style={text.textReg12Gray600} />
          <View style={[styles.bar, { backgroundColor: theme.PRIMARY600 }]} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The reading indicator measures 16 by 16 like the default icon of the delete button, so the texts
 * keep their width when one replaces the other. The progress part has no measured value: its text
 * is fixed at 100% and it is only made visible once the file is complete.
 */
const styles = StyleSheet.create({
  block: { padding: 14, marginTop: normalize(16), borderWidth: 1, borderRadius: normalize(12) },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  reading: { width: 16, height: 16 },
  name: { color: appColors.Gray700 },
  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 16,
    gap: normalize(12),
  },
  // Invisible, but it keeps its place in the row.
  unseen: { opacity: 0 },
  bar: {
    flexShrink: 1,
    width: normalize(216),
    height: normalize(8),
    borderRadius: normalize(8),
  },
});
