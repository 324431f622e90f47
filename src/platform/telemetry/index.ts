import { analytics } from './analytics';
import type { Telemetry } from './contract';
import { errors } from './errors';
import { unavailable } from './unavailable';

export const telemetry: Telemetry = { analytics, errors, ...unavailable };
