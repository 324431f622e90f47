/*
 * Keeps each world's list of absences, with lookup by person and day and removal by request.
 */
import type { Day } from './days.ts';
import { type World, worldState } from './World.ts';
import type { Words } from './words.ts';

/** Approved time off, as attendance and home see it. */
export type Absence = {
  requestId: number;
  personId: number;
  from: Day;
  to: Day;
  name: Words;
  isHalfDay: boolean;
};

export const getAbsences = worldState((): Absence[] => []);

/**
 * Both ends count, so an absence with equal `from` and `to` covers that one day. If several
 * overlap, the first added is returned.
 */
export const findAbsence = (world: World, personId: number, day: Day) =>
  getAbsences(world).find(
    (absence) => absence.personId === personId && absence.from <= day && day <= absence.to,
  );

export function removeAbsence(world: World, requestId: number) {
  const absences = getAbsences(world);
  const index = absences.findIndex((absence) => absence.requestId === requestId);
  // An unknown request is ignored; without the check, -1 would remove the last absence.
  if (index >= 0) absences.splice(index, 1);
}
