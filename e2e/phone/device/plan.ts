import { env } from 'node:process';
import { type PhonePlan, PLAN_VARIABLE } from './PhonePlan.ts';

export const plan: PhonePlan = JSON.parse(env[PLAN_VARIABLE] ?? '{}');

export const SCREEN = { width: 375, height: 812 };
/** Heights of the system's status bar and navigation bar. The client also draws behind them. */
export const INSETS = { top: 24, right: 0, bottom: 24, left: 0 };
