/*
 * Serves SVG pictures that are drawn anew for each request, with one helper that sets the status
 * and headers for them all.
 */
import { type Context, Hono } from 'hono';
import { readId } from '../service/input.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { drawLogo, drawLoudspeaker, drawPortrait } from '../world/drawings.ts';
import { getPerson } from '../world/people.ts';

/**
 * The wildcard origin lets scripts on pages of other origins read the picture, which a browser
 * would otherwise withhold.
 */
const send = (c: Context<ServiceEnv>, svg: string) =>
  c.body(svg, 200, { 'content-type': 'image/svg+xml', 'access-control-allow-origin': '*' });

/** Pictures of people and companies. */
export const drawingRoutes = new Hono<ServiceEnv>()
  .get('/people/:id{[0-9]+}/portrait.svg', (c) => {
    const { id, gender } = getPerson(c.var.world, readId(c));
    return send(c, drawPortrait(id, gender));
  })
  .get('/announcement.svg', (c) => send(c, drawLoudspeaker()))
  .get('/companies/:id{[0-9]+}/logo.svg', (c) => send(c, drawLogo(readId(c))));
