/*
 * Wraps the React Native spinner with a translated label and a token color picked by `appearance`.
 * The caller's props come last and can replace both.
 */
import { type ActivityIndicatorProps, ActivityIndicator as Spinner } from 'react-native';
import { t } from '@/i18n/i18n';
import { useBaseDesignTokens } from '../theme/TokenProvider';

type Props = ActivityIndicatorProps & { appearance?: 'primary' | 'onAccent' };

export function ActivityIndicator({ appearance = 'primary', ...others }: Props) {
  const { icon } = useBaseDesignTokens().tokens.colors.sys;
  return (
    <Spinner accessibilityLabel={t('design_system.loading')} color={icon[appearance]} {...others} />
  );
}
