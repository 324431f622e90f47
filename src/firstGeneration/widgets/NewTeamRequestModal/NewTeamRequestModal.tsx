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
  /** Called with false when it has closed. */
  setShowRequests: (isShown: boolean) => void;
  teamRequests: readonly RequestKindSection[];
  /** The chosen kind, whom it is for, and a team member's name. */
  onPressRequest: (kind: RequestKindItem, employeeId: number, employeeName?: string) => void;
};

const START: { isForMember: boolean; member?: TeamMember; chosen?: TeamRequestChoice } = {
  isForMember: false,
};

/** Where a new request begins, one's own or a team member's. It opens no form itself. */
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
  // While it slides in, the sheet ignores another height.
  const [isAtRest, setIsAtRest] = useState(false);
  const [footerHeight, setFooterHeight] = useState(0);
  const sheet = useRef<BottomSheetModalRef>(null);
  // The members' list takes the sheet's place, which comes back after it.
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
    // The sheet still slides out.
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
        // The questions about a team member leave little room for the kinds.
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
            onToggle={() => setChoice({ isForMember: !isForMember })}
            onPressMember={() => setIsListShown(true)}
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
          // Until a member is chosen, the signed-in person's kinds stay.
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
