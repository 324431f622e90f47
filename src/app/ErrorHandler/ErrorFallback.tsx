/*
 * Draws the full-page message that `ErrorHandler` puts in place of the whole client after a render
 * error. Palette, text styles and translation all come from plain imports and function calls, so
 * the page can be drawn with every provider gone.
 */
import { StyleSheet, View } from 'react-native';
import { warningOctagon } from '@/design-system/images/glyphs/warningOctagon';
import { IconCreator } from '@/design-system/images/IconCreator';
import { layoutPresets } from '@/design-system/layout/layoutPresets';
import { KELVO } from '@/design-system/palette/KELVO';
import { CustomText } from '@/design-system/text/CustomText';
import { commonTextStyles } from '@/design-system/text/commonTextStyles';
import { createTextStyles } from '@/design-system/text/createTextStyles';
import { normalize } from '@/design-system/text/normalize';
import { t } from '@/i18n/i18n';

/**
 * Built once for the module. The render then passes `KELVO` in directly, where a hook would need
 * the theme context.
 */
const getTextStyles = createTextStyles(commonTextStyles);

/** Uses no context, because a failed provider may be the reason why this is shown. */
export function ErrorFallback() {
  // `t` is called as a plain function, unlike the `useTranslation` hook in `App`, so this page
  // doesn't subscribe to anything.
  return (
    <View style={styles.page}>
      <View style={styles.circle}>
        <IconCreator Icon={warningOctagon} size={24} color={KELVO.RED} />
      </View>
      <CustomText
        text={t('communcation.system_error')}
        style={[getTextStyles(KELVO).textMedium16Gray700, layoutPresets.top1, styles.text]}
      />
    </View>
  );
}

/**
 * The radius is half the side, 20 to 40 before scaling, which makes the box a circle.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: KELVO.BACKGROUND,
  },
  circle: {
    width: normalize(40),
    height: normalize(40),
    borderRadius: normalize(20),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: KELVO.Error25,
  },
  text: { width: '90%', textAlign: 'center' },
});
