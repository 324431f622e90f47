import { telemetry } from '@/platform/telemetry';
import type { Telemetry, TelemetryValues } from '@/platform/telemetry/contract';
import { BuildConfig } from '../config/BuildConfig';
import { getIsOci } from '../config/regions';
import { jLogger } from '../logging/jLogger';
import { whenPersonLeaves } from '../session/forgetPerson';
import { getStorage } from '../storage/getStorage';
import { MIXPANEL_EVENTS } from './MIXPANEL_EVENTS';

export type AnalyticsClient = Telemetry['analytics'];

export type MixpanelEventPayload = {
  employee_id: number | undefined;
  body: TelemetryValues & { org_id: number | undefined; Page_Name?: string; Page_URL?: string };
};

let client: AnalyticsClient | null = null;

whenPersonLeaves(() => client?.reset());

/**
 * Makes the one client, in builds that carry a key; asked again it answers the same. Whatever is sent asks
 * for it, because the first screen reports itself before the client as a whole has been told of the person.
 */
export function startAnalytics(): AnalyticsClient | null {
  const { MIXPANEL_KEY, MIXPANEL_API_URL } = BuildConfig;
  if (!client && MIXPANEL_KEY) {
    telemetry.analytics.start({ key: MIXPANEL_KEY, address: MIXPANEL_API_URL });
    client = telemetry.analytics;
  }
  return client;
}

/** Sends an event of the caller's own name; never fails. */
export async function trackEvent(name: string, properties?: TelemetryValues): Promise<void> {
  const analytics = startAnalytics();
  if (!analytics) {
    jLogger.info('Mixpanel is not initialized.');
    return;
  }
  try {
    await analytics.track(name, properties);
  } catch (failure) {
    jLogger.error(failure, 'Failed to track event');
  }
}

function getRegionDigit(): string {
  if (BuildConfig.ENV === 'beta' || BuildConfig.ENV === 'development') return '3';
  return getIsOci() ? '2' : '1';
}

/** Regions number their people alike: the first digit keeps them apart. */
export const generateCustomIDForMixpanel = (id: number | string): number =>
  Number(`${getRegionDigit()}${String(id).padStart(4, '0')}`);

/** Sends an event in the name of an employee; the caller's payload stays as it is. */
export async function trackMixpanelEvent(
  name: string,
  { employee_id, body }: MixpanelEventPayload,
  to: AnalyticsClient | null = startAnalytics(),
): Promise<void> {
  if (!to || !employee_id || !body.org_id) return;
  try {
    to.identify(String(generateCustomIDForMixpanel(employee_id)));
    await to.track(name, {
      ...body,
      org_id: generateCustomIDForMixpanel(body.org_id),
      Language: getStorage().locale ?? 'en',
    });
  } catch (failure) {
    jLogger.error(failure, 'Failed to track event');
  }
}

/** A page view. Screens call `usePageView`. */
export const initMixPanel = (payload: MixpanelEventPayload, to?: AnalyticsClient | null) =>
  trackMixpanelEvent(MIXPANEL_EVENTS.page_viewed_mobile, payload, to);

export const sendMixPanelFakeGps = (payload: MixpanelEventPayload, to?: AnalyticsClient | null) =>
  trackMixpanelEvent(MIXPANEL_EVENTS.fake_gps_msg_home_page_mobile, payload, to);
