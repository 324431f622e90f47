import { type ReactNode, Suspense } from 'react';
import { ScreenFallback } from '@/components/ScreenFallback/ScreenFallback';

/** Shows something at once when a route opens whose module is still on its way. */
export function screenLayout({ children }: { children: ReactNode }) {
  return <Suspense fallback={<ScreenFallback />}>{children}</Suspense>;
}
