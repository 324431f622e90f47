/*
 * Shows the chosen employee on a card and opens a picker sheet to replace them. The choice isn't
 * stored here: a pick goes up through `onChange`, and the card changes when the parent passes a
 * new `member`. The same `member` gives the picker its current selection, so the card and the
 * picker agree.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { getPickedMemberFromMember, type PickedMember } from '@/data/team/PickedMember';
import { Badge } from '@/design-system/Badge/Badge';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestEmployeeCard } from '../lists/RequestEmployeeCard/RequestEmployeeCard';
import { TeamMemberPickerModal } from './TeamMemberPicker/TeamMemberPickerModal';

type Props = {
  member: PickedMember;
  /**
   * Adds the "me" badge and nothing else. The caller decides it; ids aren't compared here.
   */
  isMe: boolean;
  /**
   * Gets the pick after its conversion from the team list's type to `PickedMember`, the same type
   * as `member`.
   */
  onChange: (member: PickedMember) => void;
};

/**
 * The employee for whom the request is filed, with a button to choose another member of the team.
 */
export function RequestForBlock({ member, isMe, onChange }: Props) {
  const { t } = useTranslation();
  // The sheet is opened through this ref rather than through state, so opening it doesn't render
  // the block again. The ref is null until the sheet is mounted, hence the `?.` in the button's
  // handler.
  const sheet = useRef<BottomSheetModalRef>(null);
  return (
    <View style={styles.block}>
      <Typography variant="labelMedium" appearance="secondary">
        {`${t('label.request_for')}:`}
      </Typography>
      <RequestEmployeeCard employee={member} avatarSize="l">
        {isMe ? <Badge text={t('me')} variant="secondary" appearance="info" /> : null}
        <Button
          size="s"
          variant="secondary"
          text={t('action.change')}
          onPress={() => sheet.current?.present()}
        />
      </RequestEmployeeCard>
      <Separator />
      <TeamMemberPickerModal
        ref={sheet}
        currentlySelectedMemberId={member.id}
        onMemberSelect={(picked) => onChange(getPickedMemberFromMember(picked))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: layoutPadding, paddingBottom: 12, gap: 12 },
});
