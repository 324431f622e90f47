import type { ComponentProps } from 'react';
import { KeptClear } from '@/design-system/Toast/KeptClear';
import { CustomText } from '@/design-system/text/CustomText';

/** Names a screen on the way in; messages appear below it. */
export const AuthTitle = (props: ComponentProps<typeof CustomText>) => (
  <KeptClear>
    <CustomText role="heading" {...props} />
  </KeptClear>
);
