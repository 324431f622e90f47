import type { ComponentType } from 'react';
import { ButtonSection } from './sections/ButtonSection';
import { IconSection } from './sections/IconSection';
import { TypographySection } from './sections/TypographySection';

/** To add a component: write a section that shows its states in `sections/`, and name it here. */
export const sections: Record<string, ComponentType> = {
  Typography: TypographySection,
  Icon: IconSection,
  Button: ButtonSection,
};
