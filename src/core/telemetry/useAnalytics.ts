import { trackEvent } from './analytics';

const ANALYTICS = { trackEvent };

/** The way in which screens send events of their own. */
export const useAnalytics = () => ANALYTICS;
