import { actions } from './keys/actions';
import { announcements, notifications } from './keys/announcements';
import { attendance } from './keys/attendance';
import { ewa } from './keys/ewa';
import { expense } from './keys/expense';
import { accounting, finance } from './keys/finance';
import { leaves } from './keys/leaves';
import { onboarding } from './keys/onboarding';
import { employee, lookups, permissions, team } from './keys/people';
import { location, punchBlock } from './keys/punch';
import { correction, excuse, publicTemplate, requests } from './keys/requests';
import { company, forceUpdate } from './keys/shell';
import { surveys } from './keys/surveys';

/**
 * All keys of the query cache. To invalidate several queries, use a common prefix of their keys. An
 * object in a key matches every object that contains its fields, so `{}` matches all.
 */
export const QueryKeys = {
  accounting,
  actions,
  announcements,
  attendance,
  company,
  correction,
  employee,
  ewa,
  excuse,
  expense,
  finance,
  forceUpdate,
  leaves,
  location,
  lookups,
  notifications,
  onboarding,
  permissions,
  publicTemplate,
  punchBlock,
  requests,
  surveys,
  team,
};
