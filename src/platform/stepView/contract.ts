import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/**
 * Holds buttons that stay in their place while the step above them changes. The second press of a double
 * one was meant for the step before: it neither skips the next one nor sends it. It has to outlive the
 * steps, so it can't stand within what is mounted anew for each.
 */
export type StepViewType = ComponentType<
  ViewProps & {
    /** The way back, to a smaller one, may be pressed as fast as one likes. */
    step: number;
  }
>;
