/*
 * Wraps the filter content in a bottom sheet. The caller owns the form and opens the sheet through
 * `ref`; the remaining props go on to the content untouched.
 */
import type { Ref } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/BottomSheetModal/BottomSheetModal';
import type { RequestListFilterFormValues } from '@/data/requests/lists/requestListFilterValues';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import type { FilterOptionLists } from './getFilterSheetItems';
import { RequestsV2ListFiltersModalContent } from './RequestsV2ListFiltersModalContent';

type Props = {
  ref: Ref<BottomSheetModalRef>;
  form: UseFormReturn<RequestListFilterFormValues>;
  lists: FilterOptionLists;
  onClose: () => void;
};

/** The filters of both lists. What is chosen waits in the form until it is applied. */
export function RequestsV2ListFiltersModal({ ref, ...content }: Props) {
  const { top } = useSafeAreaInsets();
  // The single snap point leaves the top inset and one padding free: a screen of 800 with an inset
  // of 50 and a padding of 16 gives 734.
  return (
    <BottomSheetModal ref={ref} snapPoints={[SCREEN_HEIGHT - top - layoutPadding]}>
      <RequestsV2ListFiltersModalContent {...content} />
    </BottomSheetModal>
  );
}
