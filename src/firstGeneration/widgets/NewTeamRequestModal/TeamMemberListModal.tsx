/*
 * Wraps the list of team members in a bottom sheet whose visibility belongs to the parent.
 * `showTeam` goes in through the sheet's ref, and each dismissal is reported back, so that the
 * flag and the sheet agree. The device's back press is left to the parent as well.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { usePresentBottomSheet } from '@/components/sheets/BottomSheetModal/usePresentBottomSheet';
import { PickerHeader } from '@/components/sheets/PickerSheet/PickerHeader';
import type { TeamMember } from '@/data/team/TeamMember';
import { images } from '@/design-system/images/images';
import { useTranslation } from '@/i18n/useTranslation';
import { OnBackPress } from './OnBackPress';
import { TeamMemberList } from './TeamMemberList';

type Props = {
  showTeam: boolean;
  /** Called with false to hide the list. */
  setShowTeam: (isShown: boolean) => void;
  /**
   * Choosing a member doesn't hide the sheet here. The parent does that by setting `showTeam` to
   * false.
   */
  onSelectMember: (member: TeamMember) => void;
  /** Called after the list has closed, for whatever reason. */
  onClose?: () => void;
  /**
   * Has to do all that a back press should do, since `OnBackPress` reports the press as handled.
   */
  onBackPress: () => void;
};

/** A sheet to choose a member of the signed-in employee's team. */
export function TeamMemberListModal({
  showTeam,
  setShowTeam,
  onSelectMember,
  onClose,
  onBackPress,
}: Props) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetModalRef>(null);
  usePresentBottomSheet(sheet, showTeam);
  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={['60%', '80%', '90%']}
      handleIndicatorStyle={styles.handle}
      onDismiss={() => {
        onClose?.();
        // Needed when the sheet was closed without the flag, for example by a swipe. The flag
        // would otherwise stay true, and setting it to true again would change nothing.
        setShowTeam(false);
      }}
    >
      <OnBackPress handler={onBackPress} />
      <PickerHeader
        icon={images.team_member}
        title={t('select_team_member').trim()}
        onClose={() => setShowTeam(false)}
      />
      <TeamMemberList onSelectMember={onSelectMember} />
    </BottomSheetModal>
  );
}

/**
 * An opacity of 0 hides the handle but keeps its space above the header.
 */
const styles = StyleSheet.create({ handle: { opacity: 0 } });
