import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { usePresentBottomSheet } from '@/components/sheets/BottomSheetModal/usePresentBottomSheet';
import { PickerHeader } from '@/components/sheets/PickerSheet/PickerHeader';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { RequestKindItem } from '@/data/requests/RequestKindItem';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { TeamMember } from '@/data/team/TeamMember';
import { images } from '@/design-system/images/images';
import { useTranslation } from '@/i18n/useTranslation';
import { getLocalizedFullName } from '@/utils/personNames';
import type { RequestKindSection } from '../../data/requests/TEAM_REQUEST_DATA';
import type { TeamRequestChoice } from './getTeamRequestSections';
import { OnBackPress } from './OnBackPress';
import { RequestKindSections } from './RequestKindSections';
import { RequestTargetFooter } from './RequestTargetFooter';
import { TeamMemberListModal } from './TeamMemberListModal';

type Props = {
  showRequests: boolean;
  /** Called with false when the sheet has closed. */
  setShowRequests: (isShown: boolean) => void;
  teamRequests: readonly RequestKindSection[];
  /**
   * Called with the chosen kind of request, the employee whom it is for and, for a team member, the
   * name.
   */
  onPressRequest: (kind: RequestKindItem, employeeId: number, employeeName?: string) => void;
};

const START: { isForMember: boolean; member?: TeamMember; chosen?: TeamRequestChoice } = {
  isForMember: false,
};

/**
 * Lets the employee choose the kind of a new request, for themselves or for a team member. The
 * parent opens the form.
 */
export function NewTeamRequestModal({
  showRequests,
  setShowRequests,
  teamRequests,
  onPressRequest,
}: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const user = useCurrentUser();
  const [{ isForMember, member, chosen }, setChoice] = useState(START);
  const [isListShown, setIsListShown] = useState(false);
  // Whether the sheet has finished sliding in; until then it ignores changes of its height.
  const [isAtRest, setIsAtRest] = useState(false);
  const [footerHeight, setFooterHeight] = useState(0);
  const sheet = useRef<BottomSheetModalRef>(null);
  // The list of team members is a sheet of its own, which replaces this one while it is open.
  usePresentBottomSheet(sheet, showRequests && !isListShown);

  function close() {
    setChoice(START);
    setIsListShown(false);
    setShowRequests(false);
  }

  function submit(kind: TeamRequestChoice | undefined) {
    const employeeId = isForMember ? member?.id : user?.id;
    if (!kind || employeeId === undefined) return;
    close();
    onPressRequest(kind, employeeId, member && getLocalizedFullName(member));
  }

  function press(kind: TeamRequestChoice) {
    // Ignores presses while the sheet slides out.
    if (!showRequests) return;
    const hasWageAccess = user?.organization?.ewa_config?.state === 'active';
    if (kind.check === 'EwaRequest' && hasWageAccess && user.ewa_config?.registered !== true) {
      close();
      navigation.navigate('WelcomeEwaScreen');
    } else if (isForMember) {
      setChoice({ isForMember, member, chosen: kind.key === chosen?.key ? undefined : kind });
    } else submit(kind);
  }

  return (
    <>
      <BottomSheetModal
        ref={sheet}
        snapPoints={['60%', '80%', '92%']}
        // For a team member, the footer is higher and leaves little room for the kinds, so the
        // sheet opens fully.
        index={isForMember && isAtRest ? 2 : 0}
        onChange={() => setIsAtRest(true)}
        enablePanDownToClose={false}
        handleIndicatorStyle={styles.handle}
        footer={
          <RequestTargetFooter
            isForMember={isForMember}
            member={member}
            onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
            canSubmit={member !== undefined && chosen !== undefined}
            // While the sheet slides out, these two are where "Cancel" and "Next" were. A second press
            // on a button would open the sheet again.
            onToggle={() => showRequests && setChoice({ isForMember: !isForMember })}
            onPressMember={() => setIsListShown(showRequests)}
            onCancel={close}
            onSubmit={() => submit(chosen)}
          />
        }
        onDismiss={() => {
          if (isListShown) return;
          setIsAtRest(false);
          setShowRequests(false);
        }}
      >
        <OnBackPress handler={close} />
        <PickerHeader
          icon={images.request_icon}
          title={t('new_request')}
          subtitle={t('select_request_type')}
          onClose={close}
        />
        <RequestKindSections
          catalogue={teamRequests}
          // Until a team member is chosen, the kinds of the signed-in employee are shown.
          employeeId={member?.id ?? user?.id}
          isForMember={isForMember}
          chosenKey={chosen?.key}
          paddingBottom={footerHeight}
          onPress={press}
        />
      </BottomSheetModal>
      <TeamMemberListModal
        showTeam={showRequests && isListShown}
        setShowTeam={setIsListShown}
        onBackPress={close}
        onSelectMember={(picked) => {
          setChoice({ isForMember, member: picked });
          setIsListShown(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ handle: { opacity: 0 } });
