/*
 * Describes the shape of the design tokens. The base tokens take their type from the "abc" light
 * theme itself, so a token added there becomes part of `BaseTokens` without a change here.
 * Typography is declared by hand and joined to them in `DesignTokens`.
 */
import type { abcLightBase } from './abc/abcLightBase';

export type StrokeStyle = 'solid' | 'dashed' | 'dotted';

export type ShadowToken = {
  /**
   * May be written as `rgba(#101014,0.16)`, which views can't read; `getShadowFromTokens` converts
   * it.
   */
  color: string;
  type: 'dropShadow';
  x: number;
  y: number;
  blur: number;
  spread: number;
};

export type TypographyToken = {
  fontFamily: string;
  fontWeight: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
  paragraphSpacing: number;
};

export type TypographyName =
  | 'DisplayMedium'
  | 'HeadlineLarge'
  | 'HeadlineMedium'
  | 'HeadlineSmall'
  | 'TitleLarge'
  | 'TitleMedium'
  | 'TitleSmall'
  | 'BodyLarge'
  | 'BodyMedium'
  | 'BodySmall'
  | 'LabelLarge'
  | 'LabelMedium'
  | 'LabelSmall';

export type Typography = Record<TypographyName, TypographyToken>;

/**
 * Walks the token tree and gives every `strokeStyle` key the type `StrokeStyle`, whatever was
 * inferred for it. Shadows and number arrays are returned as they are, so the walk doesn't map
 * over their members.
 */
type WithStrokeStyles<T> = T extends ShadowToken | ShadowToken[] | number[]
  ? T
  : T extends object
    ? { [K in keyof T]: K extends 'strokeStyle' ? StrokeStyle : WithStrokeStyles<T[K]> }
    : T;

export type BaseTokens = WithStrokeStyles<typeof abcLightBase>;

export type DesignTokens = BaseTokens & { typography: Typography };
