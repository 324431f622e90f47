/*
 * Extends the shared colours with the theme's own; an entry here replaces a shared one of the same
 * name.
 */
import { sharedColors } from './sharedColors';

/** The colours of the theme. Screens read them from `useAppContext`. */
export const KELVO = {
  ...sharedColors,
  WHITE10: 'rgba(255, 255, 255, 0.1)',
  BACKGROUND2: '#F9FAFC',
  WHITE70: 'rgba(255, 255, 255, 0.7)',
  Brand25: '#1111130d',
  Brand200: '#1111134d',
  Brand300: '#11111380',
  Brand400: '#111113cc',
  Brand500: '#111113d9',
  Brand600: '#111113e5',
  Brand700: '#111113f2',
  Brand800: '#111113',
  GraySecondary: '#1E293B',
  DangerSecondary: '#F04437',
  SecondaryBlack: '#45454D',
  WarningYellow: '#FDD890',
  StatusBorder: '#6B6B75',
};

/**
 * Derived from `KELVO`, so a colour added there becomes required in every palette.
 */
export type Palette = Readonly<Record<keyof typeof KELVO, string>>;
