/*
 * Reads the employee from the `authUser` state, whole or reduced by a selector.
 */
import { useAppSelector } from '@/core/store/useAppSelector';
import type { SessionEmployee } from './SessionEmployee';

type User = SessionEmployee | undefined;

/** The signed-in employee, or what the selector returns for them. */
export function useCurrentUser(): User;
export function useCurrentUser<Selected>(
  select: (employee: User) => Selected,
  isEqual?: (one: Selected, other: Selected) => boolean,
): Selected;
/**
 * The selector also runs while nobody is signed in and then gets `undefined`, hence the `?.` in
 * callers such as `usePageView`. Without a selector, the employee itself is returned.
 */
export function useCurrentUser<Selected>(
  select?: (employee: User) => Selected,
  isEqual?: (one: Selected | User, other: Selected | User) => boolean,
) {
  return useAppSelector(
    ({ authUser }): Selected | User => (select ? select(authUser.employee) : authUser.employee),
    isEqual,
  );
}
