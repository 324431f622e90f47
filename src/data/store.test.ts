/*
 * Checks the assembled store by dispatching the actions of made-up requests, without sending any.
 * One test collects the request actions from the source folders and requires each to change the
 * state; the other follows a few responses into their slices and then signs out. Both work on the
 * same store, so state adds up between them.
 */
import { globSync } from 'node:fs';
import { expect, test } from 'vitest';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { logOut } from './session/logOut';
import { store } from './store';

/**
 * Taken before the first dispatch, as the measure for the state after signing out.
 */
const FIRST = store.getState();

type Action = { typePrefix: string };

/**
 * Thunk creators from Redux Toolkit are functions that carry a `typePrefix`, which sets them apart
 * from a module's other exports.
 */
const isAction = (value: unknown): value is Action =>
  typeof value === 'function' && 'typePrefix' in value;

/** Dispatches the actions of a request that has succeeded. */
function answer(type: string, data: object, arg: object = {}) {
  const meta = { requestId: '1', arg };
  store.dispatch({ type: `${type}/pending`, meta: { ...meta, requestStatus: 'pending' } });
  const payload = { data };
  store.dispatch({
    type: `${type}/fulfilled`,
    payload,
    meta: { ...meta, requestStatus: 'fulfilled' },
  });
}

/** Actions that no slice handles. */
const WITHOUT_SLICE = /getEmployeeList$/;

/**
 * Actions are only checked if their file matches one of these patterns, which are resolved from
 * this folder.
 */
const files = globSync(['*/**/*Request*Actions.ts', '*/profileEdits.ts', '*/documentWrites.ts'], {
  cwd: import.meta.dirname,
});
const modules = await Promise.all(
  files.map((file): Promise<object> => import(`${import.meta.dirname}/${file}`)),
);

test('every action is handled by a slice', () => {
  const types = modules
    .flatMap((module) => Object.values(module))
    .filter(isAction)
    .map(({ typePrefix }) => typePrefix)
    .filter((type) => !WITHOUT_SLICE.test(type));
  // Without this, patterns that find nothing would let the test pass on an empty list.
  expect(types.length).toBeGreaterThan(50);
  const unknown = types.filter((type) => {
    const before = store.getState();
    answer(type, {}, { comment: {} });
    // Combined reducers return the same object when no slice has changed, so an identical state
    // means that neither the pending nor the fulfilled action had an effect.
    return store.getState() === before;
  });
  expect(unknown, 'Name these types in a slice: src/data/README.md').toEqual([]);
});

test('responses are kept until the person signs out', async () => {
  const family = [{ id: 4, name_i18n: 'Sara', age: 9 }];
  answer('businessTripRequest/getFamilyMembers', { family_details: family });
  answer('leaveRequest/getVacationSalaryEnble', { organization_configuration: { value: true } });
  // Two shifts go in, but the slice is expected to keep only the first, as an object instead of a
  // list.
  answer('ExcuseRequest/shifts', [{ id: 1 }, { id: 2 }]);
  answer('letterRequest/letterType', { letter_types: [{ id: 3 }] });
  expect(store.getState()).toMatchObject({
    businessTripRequest: { familyData: [{ label: 'Sara', value: 4 }] },
    leaveRequest: { isVacationSalary_enable: { value: true }, fetching: false },
    excuseRequest: { shiftsResponse: { id: 1 } },
    letterRequest: { letter_types: [{ id: 3 }] },
  });
  await dedupedInitializeMigratedStorage();
  await store.dispatch(logOut({ deleteSession: false }));
  expect(store.getState()).toEqual(FIRST);
});
