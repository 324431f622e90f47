import type { ComponentType, ReactNode } from 'react';
import type { EditFormProps } from '@/components/frames/EditForm/EditForm';

/** What the two generations draw differently around the same fields. */
export type PersonalFormLook = {
  Form: ComponentType<EditFormProps>;
  Section: ComponentType<{ title?: string; children: ReactNode }>;
  /** The fields for names, in their order. */
  names: readonly ('full_name_en' | 'full_name_ar')[];
  /** The photo is above the section with the general fields instead of in it. */
  isPhotoApart?: boolean;
};
