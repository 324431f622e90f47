import type { Ref } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '../../sheets/BottomSheetModal/BottomSheetModal';
import { FilterSheetContent, type FilterSheetContentProps } from './FilterSheetContent';

type Props<Values extends FieldValues> = FilterSheetContentProps<Values> & {
  ref: Ref<BottomSheetModalRef>;
};

/**
 * The filters of a list. Each time it opens, the sheet shows its first category; the search text is
 * kept in the form.
 */
export function FilterSheet<Values extends FieldValues>({ ref, ...content }: Props<Values>) {
  const { top } = useSafeAreaInsets();
  return (
    <BottomSheetModal ref={ref} snapPoints={[SCREEN_HEIGHT - top - layoutPadding]}>
      <FilterSheetContent {...content} />
    </BottomSheetModal>
  );
}
