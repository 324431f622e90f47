import type { Context, MiddlewareHandler } from 'hono';
import { matchedRoutes } from 'hono/route';
import { type Company, findCompany } from '../world/companies.ts';
import { companyOf } from '../world/people.ts';
import { Misuse, notFound, Refusal } from '../world/Refusal.ts';
import { findViewer, refuseBlockedDevice } from '../world/sessions.ts';
import { words } from '../world/words.ts';
import type { ServiceEnv } from './ServiceEnv.ts';

/** Requires a session, and that the call goes to the region and the company of that session. */
export const requireSession: MiddlewareHandler<ServiceEnv> = async (c, next) => {
  const { world, region, call } = c.var;
  // Checked before the session: otherwise an unknown address would get a 401 from a signed-out
  // client.
  if (matchedRoutes(c).every(({ path }) => path.endsWith('*')))
    throw new Misuse('Unknown address', 404);
  const viewer = findViewer(world, c.req.header('access-token') ?? '');
  const company = viewer && companyOf(world, viewer);
  if (!company || company.region !== region) {
    throw new Refusal(401, { error: words('Please sign in again.', 'يرجى تسجيل الدخول مجددًا.') });
  }
  refuseBlockedDevice(viewer);
  const slug = [call.query.slug ?? company.slug].flat().at(-1);
  if (slug && slug !== company.slug)
    throw new Misuse(`The company "${slug}" is not the session's`, 404);
  c.set('viewer', viewer);
  c.set('company', company);
  await next();
};

/** The company that a call names in its query or its header. */
export function namedCompany(c: Context<ServiceEnv>): Company {
  const { world, region, call } = c.var;
  const named = [call.query.slug ?? []].flat().at(-1) ?? call.headers.slug?.split(',').at(-1);
  const company = findCompany(world, named ?? '', region);
  if (company) return company;
  return notFound(words('There is no such company.', 'لا توجد شركة بهذا الاسم.'));
}
