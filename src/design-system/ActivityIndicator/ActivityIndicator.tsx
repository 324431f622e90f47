import { type ActivityIndicatorProps, ActivityIndicator as Spinner } from 'react-native';
import { useBaseDesignTokens } from '../theme/TokenProvider';

type Props = ActivityIndicatorProps & { appearance?: 'primary' | 'onAccent' };

export function ActivityIndicator({ appearance = 'primary', ...others }: Props) {
  const { icon } = useBaseDesignTokens().tokens.colors.sys;
  return <Spinner color={icon[appearance]} {...others} />;
}
