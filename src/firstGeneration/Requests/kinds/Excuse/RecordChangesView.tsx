/*
 * Draws each change to an attendance record as a title above two boxes, with an arrow from the
 * present value to the future one. The texts and the isBad flags arrive ready from
 * getExcuseChanges, so nothing is computed here except the colours.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import { FoldedSection } from '../../details/FoldedSection';
import type { ChangedValue, ExcuseChange } from './getExcuseChanges';

/** The values of the attendance record now and after an approval. */
export function RecordChangesView({ data }: { data: readonly ExcuseChange[] }) {
  // The title doubles as the React key, so two changes in one list must not share a title. The
  // arrow is a picture, which doesn't turn around with the layout, so it is flipped by hand in
  // Arabic to keep pointing at the new value.
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  return (
    <FoldedSection
      title={t('record_changes')}
      subtitle={t('see_what_would_change_on_attendance_record_in_case_request_got_approved')}
    >
      {data.map(({ title, from, to }) => (
        <View key={title} style={styles.change}>
          <CustomText text={title} style={text.textMedium14GRAY600} />
          <View style={styles.row}>
            <Value {...from} />
            <Picture
              source={images.rightArrow}
              size={20}
              style={isLocaleIsAR() && layoutSharedStyles.flipX}
            />
            <Value {...to} />
          </View>
        </View>
      ))}
    </FoldedSection>
  );
}

/**
 * One side of a change. A bad value gets the error colours; the text colour must come last in the
 * style array, because later styles override the preset.
 */
function Value({ text, isBad }: ChangedValue) {
  const { theme } = useAppContext();
  return (
    <View style={[styles.value, { backgroundColor: isBad ? theme.Error50 : theme.GRAY100 }]}>
      <CustomText
        text={text}
        style={[
          TextStyles(theme).textMedium14GRAY700,
          styles.text,
          isBad && { color: theme.Error700 },
        ]}
      />
    </View>
  );
}

/**
 * With flex: 1 on both values, the two boxes share the width equally and the arrow stays centred,
 * whatever the length of the texts.
 */
const styles = StyleSheet.create({
  change: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  value: { flex: 1, padding: 8, borderRadius: 8 },
  text: { textAlign: 'center' },
});
