import type { ComponentType, ReactNode } from 'react';
import type { EditFormProps } from '@/components/frames/EditForm/EditForm';

/** What the two generations draw differently around the same fields. */
export type PersonalFormLook = {
  Form: ComponentType<EditFormProps>;
  Section: ComponentType<{ title?: string; children: ReactNode }>;
  /** In the order in which they are asked for. */
  names: readonly ('full_name_en' | 'full_name_ar')[];
  /** Above the general facts instead of among them. */
  isPhotoApart?: boolean;
};
