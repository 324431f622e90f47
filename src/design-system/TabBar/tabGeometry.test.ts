/*
 * Checks the widths, offsets and edges of scrolling, evenly shared and "auto" tabs.
 */
import { expect, it } from 'vitest';
import {
  getComputedTabWidth,
  getStripPaddings,
  getTabBarWidth,
  getTabEdge,
  getTargetOffset,
  type TabStrip,
} from './tabGeometry';

const strip: TabStrip = {
  width: 360,
  count: 5,
  gap: 0,
  paddingStart: 0,
  paddingEnd: 0,
  isScrollable: true,
  measured: [],
};

it('a scrolling tab bar with five tabs is twice as wide as its visible part', () => {
  // Each tab takes two fifths of the bar, 144, and five make 720.
  expect(getTabBarWidth(strip)).toBe(720);
  expect([0, 2, 4].map((active) => getTargetOffset(strip, active))).toEqual([0, 180, 360]);
  // 357 is 3 short of the end, within the tolerance of 5.
  expect([0, 180, 357].map((offset) => getTabEdge(offset, 360, 720))).toEqual([
    'leading',
    null,
    'trailing',
  ]);
});

it("tabs that don't scroll share the width that paddings and gaps leave", () => {
  // The left padding of 0 is skipped in favor of `paddingStart`, and 5% of 360 is 18.
  const paddings = getStripPaddings({ paddingLeft: 0, paddingStart: 16, paddingEnd: '5%' }, 360);
  expect(paddings).toEqual({ paddingStart: 16, paddingEnd: 18 });
  const still = { ...strip, ...paddings, count: 3, gap: 8, isScrollable: false };
  // (360 - 16 - 34) / 3, where 16 is two gaps.
  expect(getComputedTabWidth(still, 0)).toBeCloseTo(103.33);
  expect(getTabBarWidth(still)).toBeCloseTo(360);
});

it('tabs that are not measured yet have the width 0', () => {
  const auto: TabStrip = { ...strip, count: 3, gap: 8, tabWidth: 'auto', measured: [100, 80] };
  expect(getTabBarWidth(auto)).toBe(196);
  // The strip is narrower than the bar, so the negative limit is raised to 0.
  expect(getTargetOffset(auto, 1)).toBe(0);
});
