import { QueryClientProvider } from '@tanstack/react-query';
import { type ComponentType, Suspense, use } from 'react';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheets/BottomSheetModal/SheetHost';
import { queryClient } from '@/core/query/queryClient';
import { dedupedInitializeStorage } from '@/core/storage/getStorage';
import { store } from '@/data/store';
import { Gallery } from './Gallery';

type Files = { (file: string): Record<string, ComponentType>; keys: () => string[] };
type Bundler = { context: (folder: string, isDeep: boolean, files: RegExp) => Files };

/**
 * Every `*Section.tsx` in a `gallery` folder becomes a section, so there is no list to maintain.
 */
const files = (require as unknown as Bundler).context('..', true, /\/gallery\/.*Section\.tsx$/);
const sections = Object.fromEntries(
  files
    .keys()
    .flatMap((file) => Object.entries(files(file)))
    .map(([name, Section]) => [name.replace('Section', ''), Section]),
);

/** The entry file calls this before the first render. The gallery has nothing to load. */
export const startOpening = () => {};

/** Some widgets store drafts, so the storage must be open before they render. */
const storage = dedupedInitializeStorage();

function Sections() {
  use(storage);
  return (
    <Gallery sections={sections}>
      <SheetHost />
    </Gallery>
  );
}

/** Kit and widgets on one page: see README.md. */
export const App = () => (
  <QueryClientProvider client={queryClient}>
    <Provider store={store}>
      <Suspense>
        <Sections />
      </Suspense>
    </Provider>
  </QueryClientProvider>
);
