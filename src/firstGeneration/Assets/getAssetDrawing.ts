import { money } from '@/design-system/images/glyphs/money';
import { deviceMobile } from '@/design-system/images/glyphs/things';
import * as assets from './assetGlyphs';

/** By the names that the service gives the types' icons. */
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

/** Things of a type without a drawing come in a box. */
export const getAssetDrawing = (icon: string | null | undefined) =>
  DRAWINGS.get(icon ?? '') ?? assets.parcel;
