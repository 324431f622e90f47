import { worldState } from './World.ts';

/** The reminders that people have seen. */
export const getReminders = worldState(() => new Set<string>());
