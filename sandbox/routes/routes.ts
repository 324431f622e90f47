/*
 * Joins the subject routers into one Hono app for the JSON interface. The subjects stand in two
 * arrays: those mounted as they are, and those that need somebody signed in. apiRoutes puts the
 * session check on an inner app, mounts the second array there, and mounts that inner app on the
 * outer one behind the open subjects.
 */
import { Hono } from 'hono';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { requireSession } from '../service/session.ts';
import { accountRoutes } from './account.ts';
import { announcementRoutes } from './announcements.ts';
import { attendanceRoutes } from './attendance.ts';
import { attendanceRequestRoutes } from './attendanceRequests.ts';
import { commentRoutes } from './comments.ts';
import { companyRoutes } from './company.ts';
import { documentRoutes } from './documents.ts';
import { filterOptionRoutes } from './filterOptions.ts';
import { homeRoutes } from './home.ts';
import { leaveReturnRoutes } from './leaveReturns.ts';
import { leaveRoutes } from './leaves.ts';
import { lookupRoutes } from './lookups.ts';
import { notificationRoutes } from './notifications.ts';
import { onboardingRoutes } from './onboarding.ts';
import { organizationRoutes } from './organization.ts';
import { passwordRoutes } from './passwords.ts';
import { payRoutes } from './pay.ts';
import { payrunRoutes } from './payruns.ts';
import { profileRoutes } from './profiles.ts';
import { deviceRoutes, punchingRoutes } from './punching.ts';
import { requestChoiceRoutes } from './requestChoices.ts';
import { requestFormRoutes } from './requestForms.ts';
import { requestRoutes } from './requests.ts';
import { sehaRoutes } from './seha.ts';
import { sessionRoutes } from './session.ts';
import { spendLookupRoutes } from './spendConstants.ts';
import { surveyRoutes } from './surveys.ts';
import { teamRoutes } from './team.ts';
import { wageAccessRoutes } from './wageAccess.ts';

/**
 * Mounted straight on the outer app, so no session check runs before them here: signing in, for
 * one, has to work before a session exists.
 */
const OPEN = [companyRoutes, sessionRoutes, passwordRoutes, deviceRoutes];

const SIGNED_IN = [
  accountRoutes,
  organizationRoutes,
  punchingRoutes,
  attendanceRoutes,
  requestRoutes,
  payrunRoutes,
  requestChoiceRoutes,
  requestFormRoutes,
  commentRoutes,
  leaveRoutes,
  leaveReturnRoutes,
  sehaRoutes,
  homeRoutes,
  payRoutes,
  attendanceRequestRoutes,
  filterOptionRoutes,
  surveyRoutes,
  wageAccessRoutes,
  teamRoutes,
  notificationRoutes,
  announcementRoutes,
  documentRoutes,
  profileRoutes,
  onboardingRoutes,
  lookupRoutes,
  spendLookupRoutes,
];

/** Every address of the service's JSON interface, one line a subject. */
export function apiRoutes() {
  // The check must be registered before the subjects. Hono runs matching handlers in the order of
  // registration, so a route added earlier would answer without it.
  const signedIn = new Hono<ServiceEnv>().use(requireSession);
  for (const subject of SIGNED_IN) signedIn.route('/', subject);
  const api = new Hono<ServiceEnv>();
  for (const subject of OPEN) api.route('/', subject);
  // Goes last because the middleware of the inner app matches any path. Mounted ahead of the open
  // subjects, it would run for them too, and signing in would demand a session.
  return api.route('/', signedIn);
}
