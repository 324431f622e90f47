import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KeptClear } from '@/design-system/Toast/KeptClear';
import { Typography } from '@/design-system/Typography/Typography';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** The heading of a sign-in screen. Toasts appear below it. */
export const AuthHeading = ({ style, children }: Props) => (
  <KeptClear style={style}>
    <Typography variant="headlineSmall">{children}</Typography>
  </KeptClear>
);
