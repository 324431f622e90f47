import { createContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Decision } from '@/data/requests/decisions';
import type { RowOutcome } from './keptRows';

/** The decision that was made on the card that surrounds the component. */
export const DecisionContext = createContext<Decision | undefined>(undefined);

type Props = {
  outcome: RowOutcome | undefined;
  /** The cards stand side by side instead of below each other. */
  isSideways?: boolean;
  children: ReactNode;
};

/** Holds a card with approve and reject buttons, which shows its outcome after the decision. */
export const DecidedCell = ({ outcome, isSideways = false, children }: Props) => (
  <View style={isSideways && styles.row} pointerEvents={outcome?.isResting ? 'none' : undefined}>
    <DecisionContext value={outcome?.decision}>{children}</DecisionContext>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
