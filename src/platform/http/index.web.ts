import type { Unkept } from './contract';

const settings: RequestInit = { cache: 'no-store' };

export const unkept: Unkept = settings;
