/*
 * Sends errors and messages to the error service, together with the session, the slug and the
 * current screen. Each method of `rollbar` is `report` with a fixed level: it gathers the context,
 * sends, and falls back to a second attempt without context. Callers therefore needn't await or
 * catch the result.
 */
import { device } from '@/platform/device';
import { telemetry } from '@/platform/telemetry';
import type { ErrorReport, TelemetryValues } from '@/platform/telemetry/contract';
import { BuildConfig } from '../config/BuildConfig';
import { withoutSecrets } from '../logging/withoutSecrets';
import { getIsStorageInitialized, getStorage } from '../storage/getStorage';
import { getSessionReplayId } from './getSessionReplayId';
import { NavigationState } from './NavigationState';
import { sanitizeScreenParams } from './sanitizeScreenParams';

const NO_SESSION_ID = 'Session replay identifier not available';

async function gatherContext(): Promise<TelemetryValues> {
  // A failure here must not cost the rest of the context, so it counts as no id, and NO_SESSION_ID
  // is reported instead.
  const sessionId = await telemetry.replay.getSessionId().catch(() => null);
  return {
    timestamp: new Date().toISOString(),
    sessionId: sessionId || NO_SESSION_ID,
    sessionReplayId: getSessionReplayId(),
    slug: getIsStorageInitialized() ? getStorage().slug : null,
    screenName: NavigationState.getRouteName() ?? 'Unknown',
    screenParams: sanitizeScreenParams(NavigationState.getParams()),
  };
}

/**
 * `extra` is what the caller adds to the gathered context.
 */
async function report(level: ErrorReport['level'], item: unknown, extra?: TelemetryValues) {
  const send = async (context?: TelemetryValues) => {
    // Anything that isn't an Error is sent as its text, without a stack.
    const { message, stack } = item instanceof Error ? item : { message: String(item) };
    // On equal names `extra` wins over the context. In the second attempt `context` is undefined,
    // which spreads to nothing, so `extra` is still sent.
    const values = withoutSecrets({ ...context, ...extra }) as TelemetryValues;
    await telemetry.errors.send({ level, message, stack, values });
  };
  try {
    await send(await gatherContext());
  } catch {
    // If the context can't be read or sent, the report is sent without it. Another failure must not
    // cause a further report.
    await send().catch(() => undefined);
  }
}

const at =
  (level: ErrorReport['level']) =>
  (item: unknown, extra?: TelemetryValues): Promise<void> =>
    report(level, item, extra);

/** Sends error reports to the developers. Its methods never reject. */
export const rollbar = {
  log: at('debug'),
  info: at('info'),
  warning: at('warning'),
  error: at('error'),
  critical: at('critical'),
  setPerson: (id: string) => telemetry.errors.setPerson(id),
  // Null removes the person from later reports.
  clearPerson: () => telemetry.errors.setPerson(null),
};

/** Starts error reporting, also for uncaught errors. */
export function startErrorReporting(): void {
  telemetry.errors.start({
    token: BuildConfig.ROLLBAR_ACCESS_TOKEN,
    environment: BuildConfig.ENV,
    version: `${device.getFacts().appVersion}.android`,
  });
  // As `report` catches the failure of its last attempt too, a report that can't be sent doesn't
  // become an uncaught error itself.
  telemetry.errors.onUncaught(rollbar.error);
}
