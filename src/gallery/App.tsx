import { QueryClientProvider } from '@tanstack/react-query';
import { ToastAlert } from '@/components/messages/ToastAlert/ToastAlert';
import { SheetHost } from '@/components/sheets/BottomSheetModal/SheetHost';
import { queryClient } from '@/core/query/queryClient';
import { Gallery } from '@/design-system/gallery/Gallery';
import { type Bundler, sections, toSections } from '@/design-system/gallery/sections';

const widgets = toSections(
  (require as unknown as Bundler).context('./sections', false, /Section\.tsx$/),
);

/** Nobody signs in here, and the language is the one that the page was turned to. */
export const startOpening = () => {};

/** Kit and widgets on one page: see README.md of the kit's gallery. */
export const App = () => (
  <QueryClientProvider client={queryClient}>
    <Gallery sections={{ ...widgets, ...sections }}>
      <SheetHost />
      <ToastAlert />
    </Gallery>
  </QueryClientProvider>
);
