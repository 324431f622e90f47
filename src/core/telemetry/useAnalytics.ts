import { trackEvent } from './analytics';

const ANALYTICS = { trackEvent };

/** For screens that send their own events. */
export const useAnalytics = () => ANALYTICS;
