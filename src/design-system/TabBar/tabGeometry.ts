import type { DimensionValue, ViewStyle } from 'react-native';

export type TabStrip = {
  /** Width of the visible part of the tab bar. */
  width: number;
  count: number;
  gap: number;
  paddingStart: number;
  paddingEnd: number;
  isScrollable: boolean;
  /** "auto" makes each tab as wide as its content. By default all tabs have the same width. */
  tabWidth?: DimensionValue;
  /** Measured widths of the tabs, for "auto". */
  measured: readonly (number | undefined)[];
};

export type TabEdge = 'leading' | 'trailing' | null;

/** Points that may be hidden at an end without counting as hidden. */
export const EDGE_TOLERANCE = 5;

function getShare(value: unknown, width: number): number | undefined {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string' || !value.endsWith('%')) return undefined;
  const percent = Number.parseFloat(value);
  return Number.isFinite(percent) ? (width * percent) / 100 : undefined;
}

/** Uses the first of these paddings that is set and not 0. */
export function getStripPaddings(style: ViewStyle, width: number) {
  const start = style.paddingLeft || style.paddingStart || style.paddingHorizontal;
  const end = style.paddingRight || style.paddingEnd || style.paddingHorizontal;
  return { paddingStart: getShare(start, width) ?? 0, paddingEnd: getShare(end, width) ?? 0 };
}

export function getComputedTabWidth(strip: TabStrip, index: number): number {
  const { width, count, gap, paddingStart, paddingEnd, tabWidth } = strip;
  if (tabWidth === 'auto') return strip.measured[index] ?? 0;
  const share = getShare(tabWidth, width);
  if (share !== undefined) return share;
  if (strip.isScrollable) return (width / 5) * 2;
  return (width - gap * (count - 1) - (paddingStart + paddingEnd)) / count;
}

const getTabStart = (strip: TabStrip, index: number): number => {
  let start = strip.paddingStart + strip.gap * index;
  for (let before = 0; before < index; before++) start += getComputedTabWidth(strip, before);
  return start;
};

export const getTabBarWidth = (strip: TabStrip): number =>
  getTabStart(strip, strip.count) - (strip.count ? strip.gap : 0) + strip.paddingEnd;

/** The scroll offset at which the active tab is in the middle. */
export function getTargetOffset(strip: TabStrip, active: number): number {
  const middle = getTabStart(strip, active) + getComputedTabWidth(strip, active) / 2;
  return Math.max(0, Math.min(middle - strip.width / 2, getTabBarWidth(strip) - strip.width));
}

/**
 * The end to which the tab bar is scrolled, or null between both. No tabs are hidden at that end.
 */
export function getTabEdge(offset: number, width: number, stripWidth: number): TabEdge {
  if (offset <= EDGE_TOLERANCE) return 'leading';
  return offset + width + EDGE_TOLERANCE >= stripWidth ? 'trailing' : null;
}
