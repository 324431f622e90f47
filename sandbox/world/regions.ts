import type { Region } from './World.ts';

/** Each region answers below its own prefix; the client knows the second one by the end of its path. */
export const SERVICES = {
  api: 'mobile/v2',
  spend: 'spend',
  signOn: 'sso',
  assistant: 'assistant',
} as const;

export const REGIONS: readonly Region[] = ['aws', 'oci'];

export const serviceUrl = (origin: string, region: Region, service: keyof typeof SERVICES) =>
  `${origin}/${region}/${SERVICES[service]}`;

const PREFIX = new RegExp(
  `^/(?:${REGIONS.join('|')})/(?:${Object.values(SERVICES).join('|')})(?=/|$)`,
);

/** The path as the client wrote it below its base address. */
export const pathBelowBase = (path: string) => path.replace(PREFIX, '') || '/';
