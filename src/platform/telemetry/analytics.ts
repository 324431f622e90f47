import { randomUUID } from 'expo-crypto';
import type { Telemetry } from './contract';
import { post } from './post';

let settings: { key: string; address?: string } | undefined;
let person: string | undefined;
let visitor = randomUUID();

/** Sends each event to the service's own HTTP interface. */
export const analytics: Telemetry['analytics'] = {
  start: (given) => {
    settings = given;
  },
  identify: (id) => {
    person = id;
  },
  track: async (event, values) => {
    if (!settings?.key) throw new Error('Analytics has not been started');
    await post(`${settings.address || 'https://api.mixpanel.com'}/track`, [
      {
        event,
        properties: {
          ...values,
          token: settings.key,
          time: Date.now(),
          $insert_id: randomUUID(),
          $device_id: visitor,
          ...(person && { $user_id: person }),
        },
      },
    ]);
  },
  reset: () => {
    person = undefined;
    visitor = randomUUID();
  },
};
