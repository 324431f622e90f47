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

/** What was decided on the card around. */
export const DecisionContext = createContext<Decision | undefined>(undefined);

type Props = {
  outcome: RowOutcome | undefined;
  /** Between two rows; it goes with the row. */
  gap?: number;
  /** In a row of cards instead of a column. */
  isSideways?: boolean;
  children: ReactNode;
};

/** Holds a card that can be decided on. Once that is done nothing there can be pressed. */
export function DecidedCell({ outcome, gap = 0, isSideways = false, children }: Props) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const [size, setSize] = useState<{ width: number; height: number }>();
  const isDecided = outcome !== undefined;
  // Only a known size can shrink little by little.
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
