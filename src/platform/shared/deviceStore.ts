import { keyValue } from '../keyValue';

/** What the phone's facilities keep of the device, and not of a person: signing out leaves it. */
export const deviceStore = keyValue.open('device');
