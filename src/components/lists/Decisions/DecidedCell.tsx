import {
  type ComponentRef,
  createContext,
  type ReactNode,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import type { Decision } from '@/data/requests/decisions';
import { motion } from '@/platform/motion';
import { FOLD_TIME, type RowOutcome } from './useDecidedRows';

/** The decision just made on the card that surrounds the component. */
export const DecisionContext = createContext<Decision | undefined>(undefined);

type Props = {
  outcome: RowOutcome | undefined;
  /** Space below the row, which disappears together with the row. */
  gap?: number;
  /** The cards stand side by side instead of below each other. */
  isSideways?: boolean;
  children: ReactNode;
};

/**
 * Holds a card with approve and reject buttons. After the decision the card can't be pressed, and
 * then it folds away.
 */
export function DecidedCell({ outcome, gap = 0, isSideways = false, children }: Props) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const [size, setSize] = useState<{ width: number; height: number }>();
  const isDecided = outcome !== undefined;
  // A transition needs a size in numbers to start from.
  useLayoutEffect(() => {
    if (isDecided) view.current?.measure((_x, _y, width, height) => setSize({ width, height }));
    else setSize(undefined);
  }, [isDecided]);
  const side = isSideways ? 'width' : 'height';
  return (
    <View ref={view} style={isSideways && styles.row} pointerEvents={isDecided ? 'none' : 'auto'}>
      <motion.View
        style={[
          isSideways && styles.row,
          isDecided && size && { [side]: size[side] },
          outcome?.isFolding && [
            motion.getTransition([side, 'opacity', 'marginBottom'], FOLD_TIME),
            styles.folded,
            { [side]: 0 },
            !isSideways && { marginBottom: -gap },
          ],
        ]}
      >
        <DecisionContext value={outcome?.decision}>{children}</DecisionContext>
      </motion.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  folded: { overflow: 'hidden', opacity: 0 },
});
