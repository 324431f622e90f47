import { money } from '@/design-system/images/glyphs/money';
import { deviceMobile } from '@/design-system/images/glyphs/things';
import * as assets from './assetGlyphs';

/** The keys are the icon names that the service sends with an asset's type. */
const DRAWINGS: ReadonlyMap<string, string> = new Map([
  ['star', assets.star],
  ['box', assets.parcel],
  ['laptop', assets.laptop],
  ['car', assets.car],
  ['mobile', deviceMobile],
  ['cloth', assets.tShirt],
  ['monitor', assets.monitor],
  ['camera', assets.camera],
  ['cash', money],
  ['card', assets.creditCard],
]);

/** A type without a drawing of its own is drawn as a parcel. */
export const getAssetDrawing = (icon: string | null | undefined) =>
  DRAWINGS.get(icon ?? '') ?? assets.parcel;
