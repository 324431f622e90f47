import type { ComponentProps } from 'react';
import { KeptClear } from '@/design-system/Toast/KeptClear';
import { CustomText } from '@/design-system/text/CustomText';

/** The title of a sign-in screen. Toasts appear below it. */
export const AuthTitle = (props: ComponentProps<typeof CustomText>) => (
  <KeptClear>
    <CustomText role="heading" {...props} />
  </KeptClear>
);
