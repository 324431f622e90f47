/*
 * Wraps the member picker in a bottom sheet that parents open through a ref. A confirmed choice
 * goes to `onMemberSelect` and then closes the sheet; the cross closes it without a choice.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BottomSheetModal,
  type BottomSheetModalProps,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import type { TeamMember } from '@/data/team/TeamMember';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { TeamMemberPickerModalContent } from './TeamMemberPickerModalContent';

type Props = Omit<BottomSheetModalProps, 'ref' | 'children' | 'snapPoints'> & {
  ref?: Ref<BottomSheetModalRef>;
  currentlySelectedMemberId?: number;
  onMemberSelect: (member: TeamMember) => void;
};

/** Lets a manager choose for whom a request is made. */
export function TeamMemberPickerModal({
  ref,
  currentlySelectedMemberId,
  onMemberSelect,
  ...others
}: Props) {
  // The single snap point leaves the top inset and one padding free. On a screen 800 high with an
  // inset of 50, the sheet gets 750 less the padding.
  const { top } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetModalRef>(null);
  // The sheet's own ref stays inside because `dismiss` below needs it even if the parent passes no
  // ref. The handle looks up `sheet.current` at each call, so it works whenever the sheet is
  // mounted.
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.present(),
    dismiss: () => sheet.current?.dismiss(),
    snapToIndex: (index) => sheet.current?.snapToIndex(index),
  }));
  const dismiss = () => sheet.current?.dismiss();
  return (
    <BottomSheetModal {...others} ref={sheet} snapPoints={[SCREEN_HEIGHT - top - layoutPadding]}>
      <TeamMemberPickerModalContent
        currentId={currentlySelectedMemberId}
        onClose={dismiss}
        onSelect={(member) => {
          // The parent hears of the choice before the sheet is told to close.
          onMemberSelect(member);
          dismiss();
        }}
      />
    </BottomSheetModal>
  );
}
