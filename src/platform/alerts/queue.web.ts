/*
 * Holds the one queue that `AlertHost` and `alerts` share.
 */
import { AlertQueue } from './AlertQueue';

export const queue = new AlertQueue();
