import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import type { ServiceEnv } from '../service/ServiceEnv.ts';

const FILM = new URL('../assets/earned-salary-intro.mp4', import.meta.url);

/** Large files that a host of their own serves in production. */
export const staticFileRoutes = new Hono<ServiceEnv>().get(
  '/assets/kelvo/videos/earned-salary-intro.mp4',
  async (c) => c.body(new Uint8Array(await readFile(FILM)), 200, { 'content-type': 'video/mp4' }),
);
