import type { ComponentType } from 'react';
import { AccordionSection } from './sections/AccordionSection';
import { AvatarSection } from './sections/AvatarSection';
import { BadgeSection } from './sections/BadgeSection';
import { ButtonSection } from './sections/ButtonSection';
import { CardSection } from './sections/CardSection';
import { EmptySection } from './sections/EmptySection';
import { FieldSection } from './sections/FieldSection';
import { IconSection } from './sections/IconSection';
import { PictureSection } from './sections/PictureSection';
import { SkeletonSection } from './sections/SkeletonSection';
import { TagSection } from './sections/TagSection';
import { ToastSection } from './sections/ToastSection';
import { ToggleSection } from './sections/ToggleSection';
import { TypographySection } from './sections/TypographySection';

/** To add a component: write a section that shows its states in `sections/`, and name it here. */
export const sections: Record<string, ComponentType> = {
  Typography: TypographySection,
  Icon: IconSection,
  Button: ButtonSection,
  Field: FieldSection,
  Toggle: ToggleSection,
  Badge: BadgeSection,
  Card: CardSection,
  Accordion: AccordionSection,
  Empty: EmptySection,
  Picture: PictureSection,
  Toast: ToastSection,
  Skeleton: SkeletonSection,
  Avatar: AvatarSection,
  Tag: TagSection,
};
