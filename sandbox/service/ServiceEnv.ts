import type { HttpBindings } from '@hono/node-server';
import type { Company } from '../world/companies.ts';
import type { Person } from '../world/people.ts';
import type { ReceivedCall, Region, World } from '../world/World.ts';
import type { Locale } from '../world/words.ts';

/** What every handler finds in `c.var`. */
export type ServiceEnv = {
  Bindings: Partial<HttpBindings>;
  Variables: {
    world: World;
    region: Region;
    locale: Locale;
    call: ReceivedCall;
    /** Who is signed in, and their company: set wherever a session is required. */
    viewer: Person;
    company: Company;
  };
};
