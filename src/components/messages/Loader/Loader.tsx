/*
 * Draws the platform's activity indicator with a translated loading label for screen readers;
 * callers can override its size and colour.
 */
import { ActivityIndicator } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { t } from '@/i18n/i18n';

type Props = { size?: number; color?: string };

/** The client's loading spinner. */
export function Loader({ size = 48, color = appColors.PRIMARY700 }: Props) {
  return (
    <ActivityIndicator accessibilityLabel={t('design_system.loading')} size={size} color={color} />
  );
}
