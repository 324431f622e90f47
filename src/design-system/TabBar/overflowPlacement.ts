type Rectangle = { x: number; y: number; width: number };
type Screen = { width: number; height: number; topInset: number; isRTL: boolean };

export type OverflowPlacement = { end: number; top: number; maxHeight: number; maxWidth: number };

/** Aligns the top end corner of the menu with that of the button that opens it. */
export function getOverflowPlacement(
  trigger: Rectangle | null,
  { width, height, topInset, isRTL }: Screen,
): OverflowPlacement {
  if (!trigger) {
    return { end: 16, top: topInset + 16, maxHeight: height / 2, maxWidth: width / 2 };
  }
  const end = isRTL ? trigger.x : width - (trigger.x + trigger.width);
  return {
    end: Math.max(8, end),
    top: trigger.y + topInset,
    maxHeight: Math.max(200, height - trigger.y - topInset - 100),
    maxWidth: width - 100,
  };
}
