import { env } from 'node:process';
import { type PhonePlan, PLAN_VARIABLE } from './PhonePlan.ts';

export const plan: PhonePlan = JSON.parse(env[PLAN_VARIABLE] ?? '{}');

export const SCREEN = { width: 375, height: 812 };
/** Heights of the status bar and of the system's navigation, below which the client draws too. */
export const INSETS = { top: 24, right: 0, bottom: 24, left: 0 };
