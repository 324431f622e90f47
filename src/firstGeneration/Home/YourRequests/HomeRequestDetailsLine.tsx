import { StyleSheet, View } from 'react-native';
import type { RequestDrawing } from '@/data/requests/RequestDrawing';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { SehaVerificationBadge } from '@/requests/seha/SehaVerificationBadge';
import type { RequestDetailRow } from '../../data/requests/RequestDetailRow';

type PartProps = { icon: RequestDrawing | undefined; text: string };

function Part({ icon, text }: PartProps) {
  const { text14RiyalSymbolGRAY700 } = TextStyles(useAppContext().theme);
  return (
    <View style={styles.part}>
      {icon ? (
        <IconCreator Icon={drawings[icon]} size={14} color={appColors.UtilityGray500} />
      ) : null}
      {text ? (
        <CustomText numberOfLines={1} text={text} style={[text14RiyalSymbolGRAY700, styles.text]} />
      ) : null}
    </View>
  );
}

/** One line with details of a request, in the short form for home. */
export function HomeRequestDetailsLine({
  Icon,
  value = '',
  types = [],
  rightIcon,
  rightTitleValue,
  seha_verification_status,
}: RequestDetailRow) {
  return (
    <View style={styles.row}>
      <Part icon={Icon} text={value.trim() + types.join(', ')} />
      {rightTitleValue ? <Part icon={rightIcon} text={rightTitleValue} /> : null}
      {/* Beside the icon, because the card has no room for another line. */}
      {seha_verification_status ? (
        <SehaVerificationBadge status={seha_verification_status} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // If the second part doesn't fit beside the first, it wraps to a line of its own.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 2 },
  part: { flexShrink: 1, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
