import { worldState } from './World.ts';

type Registration = { personId: number; service: string };

export const getPushTokens = worldState(() => new Map<string, Registration>());
