/*
 * Builds the HTTP service that answers for all worlds at once. A request's host decides its world,
 * which is stored in the context for the handlers that follow. The order of registration is the
 * routing rule: control calls first, then the world lookup, the settings, the regional interfaces
 * and files, and last the client, which takes any other GET. Errors from all of them end in one
 * handler.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { assistantRoutes, openTalks } from '../routes/assistant.ts';
import { drawingRoutes } from '../routes/drawings.ts';
import { fileRoutes } from '../routes/files.ts';
import { apiRoutes } from '../routes/routes.ts';
import { signOnRoutes } from '../routes/signOn.ts';
import { spendingRoutes } from '../routes/spending.ts';
import { staticFileRoutes } from '../routes/staticFiles.ts';
import { makePdf } from '../world/pdf.ts';
import { Misuse, Refusal } from '../world/Refusal.ts';
import { REGIONS, SERVICES } from '../world/regions.ts';
import { getBuildSettings, getRemoteSettings } from '../world/settings.ts';
import { buildSettingsScript } from './buildSettingsScript.ts';
import { type ClientFiles, serveClient } from './clientFiles.ts';
import { controlRoutes } from './control.ts';
import { receive } from './receive.ts';
import { respond } from './respond.ts';
import type { ServiceEnv } from './ServiceEnv.ts';
import { wordRefusal } from './wordRefusal.ts';
import { createWorld, DEMO, type Worlds, worldNameOf } from './worlds.ts';

type ServiceOptions = { client: ClientFiles; port?: string };

/** One service for all worlds: their client, and everything that it calls. */
export function createService({ client, port = '' }: ServiceOptions) {
  const worlds: Worlds = new Map();
  // The demo world exists from the start; others are made through the control routes.
  createWorld(worlds, DEMO, port, {});

  const service = new Hono<ServiceEnv>();
  // Stands before the world lookup, because a world that is still to be created would end there
  // with a 404.
  service.route('/sandbox/worlds', controlRoutes(worlds));
  service.use(async (c, next) => {
    const { host, origin } = new URL(c.req.url);
    const world = worlds.get(worldNameOf(host));
    if (!world)
      return c.text(`There is no world at ${host}. POST /sandbox/worlds/… makes one.`, 404);
    // Answers contain addresses of files and pages, which must begin with the origin that the
    // browser uses.
    world.address = origin;
    c.set('world', world);
    await next();
  });
  // Not to be stored by the browser: when the world's clock was set, the script contains the
  // current time.
  service.get('/build-settings.js', (c) =>
    c.body(
      buildSettingsScript(c.var.world, getBuildSettings(c.var.world, c.var.world.address)),
      200,
      {
        'content-type': 'text/javascript; charset=utf-8',
        'cache-control': 'no-store',
      },
    ),
  );
  service.get('/remote-settings.json', (c) => {
    c.header('cache-control', 'no-store');
    // Settings that are null are left out of the answer, while false, 0 and empty strings stay.
    const settings = Object.entries(getRemoteSettings(c.var.world));
    return c.json(Object.fromEntries(settings.filter(([, value]) => value !== null)));
  });

  // A page from another origin can read these two response headers only because they are exposed
  // here.
  const allowEverybody = cors({
    origin: '*',
    allowMethods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
    exposeHeaders: ['x-access-token-upgrade', 'x-runtime'],
  });
  for (const region of REGIONS) {
    // CORS comes first, so that preflight requests are answered before `receive` sees them.
    service.use(`/${region}/*`, allowEverybody, receive(region));
    service.route(`/${region}/${SERVICES.api}`, apiRoutes());
    service.route(`/${region}/${SERVICES.spend}`, spendingRoutes);
    service.route(`/${region}/${SERVICES.signOn}`, signOnRoutes);
    service.route(`/${region}/${SERVICES.assistant}`, assistantRoutes);
    // Without this, a mistyped GET address under a region would fall through to the client and
    // could be answered with its start page.
    service.all(`/${region}/*`, () => {
      throw new Misuse('Unknown address', 404);
    });
  }
  service.route('/files', fileRoutes);
  service.route('/pictures', drawingRoutes);
  service.route('/static-files-main', staticFileRoutes);
  service.get('/seha-example', (c) =>
    c.body(new Uint8Array(makePdf(['Seha leave ID: PSL1234567'])), 200, {
      'content-type': 'application/pdf',
    }),
  );
  service.get('*', serveClient(client));

  service.onError((error, c) => {
    // A `Refusal` keeps its own status and wording. A `Misuse` shows its message as it is, and
    // anything else becomes a 500 and is also logged.
    if (error instanceof Refusal) return respond(c, wordRefusal(c, error), error.status);
    const { message } = error;
    const problem = error instanceof Misuse ? message : `The sandbox failed: ${message}`;
    // `call` is missing when the error arose outside the regional routes or before `receive` set
    // it.
    if (c.var.call) c.var.call.problem = problem;
    if (!(error instanceof Misuse)) console.error(error);
    return respond(c, { error: problem }, error instanceof Misuse ? error.status : 500);
  });
  // `talk` gets its own lookup by host. Unlike the middleware above, this lookup does not update
  // `world.address`.
  return Object.assign(service, { talk: openTalks((host) => worlds.get(worldNameOf(host))) });
}
