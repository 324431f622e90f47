import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/**
 * Contains buttons that stay in place while the step above them changes. The second press of a
 * double press was meant for the previous step, so it is ignored: it would skip or submit the next
 * one. Mount this outside of the steps, so that it isn't mounted anew with each.
 */
export type StepViewType = ComponentType<
  ViewProps & {
    /** Number of the step. After going back to a smaller one, a second press counts. */
    step: number;
  }
>;
