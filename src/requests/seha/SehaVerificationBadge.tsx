/*
 * Turns a raw check status into a small labelled badge by way of `getSehaVerificationConfig`,
 * which picks the label, colour and icon.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Badge, type BadgeProps } from '@/design-system/Badge/Badge';
import { useTranslation } from '@/i18n/useTranslation';
import { getSehaVerificationConfig } from './getSehaVerificationConfig';

type Props = Pick<BadgeProps, 'numberOfLines'> & {
  status: string | null | undefined;
  style?: StyleProp<ViewStyle>;
};

/** The state of Seha's check of a sick leave. */
export function SehaVerificationBadge({ status, numberOfLines, style }: Props) {
  const { t } = useTranslation();
  const config = getSehaVerificationConfig(status);
  // A status without a badge renders nothing, not even the wrapper, so a margin in `style` leaves
  // no gap in the row.
  if (!config) return null;
  const { labelKey, appearance, iconLeading } = config;
  return (
    <View style={style}>
      <Badge
        size="m"
        variant="secondary"
        text={t(labelKey)}
        numberOfLines={numberOfLines}
        appearance={appearance}
        iconLeading={iconLeading}
      />
    </View>
  );
}
