/*
 * On a phone, both sign-ins and the challenge reject, while signing out of Google resolves.
 */
import { unavailable } from './unavailable';

export const identity = unavailable;
