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
 * Creates the analytics client on the first call and returns the same one afterwards; null in
 * builds without a key. All functions that send events call it, because the first screen sends one
 * before the client has been created elsewhere.
 */
export function startAnalytics(): AnalyticsClient | null {
  const { MIXPANEL_KEY, MIXPANEL_API_URL } = BuildConfig;
  if (!client && MIXPANEL_KEY) {
    telemetry.analytics.start({ key: MIXPANEL_KEY, address: MIXPANEL_API_URL });
    client = telemetry.analytics;
  }
  return client;
}

/** Sends an event. Never rejects. */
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

/** The same id may exist in several regions, so the region is added as the first digit. */
export const generateCustomIDForMixpanel = (id: number | string): number =>
  Number(`${getRegionDigit()}${String(id).padStart(4, '0')}`);

/** Sends an event for an employee. Doesn't change `body`. */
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

/** Sends a page view. Screens use `usePageView` instead. */
export const initMixPanel = (payload: MixpanelEventPayload, to?: AnalyticsClient | null) =>
  trackMixpanelEvent(MIXPANEL_EVENTS.page_viewed_mobile, payload, to);

export const sendMixPanelFakeGps = (payload: MixpanelEventPayload, to?: AnalyticsClient | null) =>
  trackMixpanelEvent(MIXPANEL_EVENTS.fake_gps_msg_home_page_mobile, payload, to);
