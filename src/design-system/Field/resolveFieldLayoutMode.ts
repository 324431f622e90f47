import { isValidElement, type ReactNode } from 'react';
import { Checkbox } from '../Checkbox/Checkbox';
import { Radio } from '../Radio/Radio';
import { Switch } from '../Switch/Switch';

export type FieldLayoutMode = 'vertical' | 'horizontalToggle';

export const isSwitchControl = (control: ReactNode): boolean =>
  isValidElement(control) && control.type === Switch;

/**
 * Toggles stand beside their label. They are recognised by their component type, so one inside
 * another component gets the vertical layout.
 */
export const resolveFieldLayoutMode = (control: ReactNode): FieldLayoutMode =>
  isSwitchControl(control) ||
  (isValidElement(control) && (control.type === Checkbox || control.type === Radio))
    ? 'horizontalToggle'
    : 'vertical';
