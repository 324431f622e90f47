/*
 * Turns a mostly horizontal drag into one page step when the finger lifts.
 */
import { PanResponder } from 'react-native';
import { direction } from '@/platform/direction';

const STARTS_AT = 16;
const FAR_ENOUGH = 40;

/** Turns pages of something that does not follow the finger. */
export function useSwipe(onTurn: (by: 1 | -1) => void) {
  const responder = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      Math.abs(dx) > STARTS_AT && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_, { dx }) => {
      // A drag of 50 to the right gives -1 left-to-right and 1 right-to-left; 40 exactly gives
      // nothing.
      if (Math.abs(dx) > FAR_ENOUGH) onTurn(dx > 0 === direction.isRTL ? 1 : -1);
    },
  });
  return responder.panHandlers;
}
