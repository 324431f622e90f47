import { keyValue } from '../keyValue';

/** Holds data of the device, not of a person: signing out doesn't clear it. */
export const deviceStore = keyValue.open('device');
