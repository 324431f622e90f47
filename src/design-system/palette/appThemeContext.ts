import { createContext, use } from 'react';
import type { Telemetry } from '@/platform/telemetry/contract';
import { KELVO, type Palette } from './KELVO';

export type AppContextValue = {
  theme: Palette;
  /** Null until the analytics client is created, and always when the build has no analytics key. */
  mixPanel: Telemetry['analytics'] | null;
};

export const Context = createContext<AppContextValue>({ theme: KELVO, mixPanel: null });

export const useAppContext = (): AppContextValue => use(Context);
