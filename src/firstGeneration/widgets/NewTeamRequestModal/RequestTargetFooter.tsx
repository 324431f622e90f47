/*
 * Draws the bar below the kinds of request, with a checkbox that turns the request into one for a
 * team member. Ticking it reveals the field for the member and the buttons. The bar holds no
 * state: each press is passed to the parent, and the new values come back as props. Only the
 * question whether the employee has a team is answered here, from the signed-in user.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { SelectPlaceholder } from '@/components/fields/SelectPlaceholder/SelectPlaceholder';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { TeamMember } from '@/data/team/TeamMember';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { images } from '@/design-system/images/images';
import { BOTTOM_NAVIGATION_SPACING } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { StepView } from '@/platform/stepView';
import { getLocalizedFullName } from '@/utils/personNames';
import { LabelledCheckBox } from '../LabelledCheckBox/LabelledCheckBox';

/**
 * The parent can learn the height of the footer from `onLayout`, which is attached whether or not
 * the employee has a team. The height changes when the checkbox is pressed.
 */
type Props = Pick<ViewProps, 'onLayout'> & {
  isForMember: boolean;
  member: TeamMember | undefined;
  /**
   * Affects "Next" only. "Cancel" can be pressed at any time.
   */
  canSubmit: boolean;
  /**
   * Gets no value, so the parent has to flip `isForMember` itself.
   */
  onToggle: () => void;
  onPressMember: () => void;
  onCancel: () => void;
  onSubmit: () => void;
};

/** Asks whom the request is for. Only shown to employees with a team. */
export function RequestTargetFooter({
  isForMember,
  member,
  canSubmit,
  onToggle,
  onPressMember,
  onCancel,
  onSubmit,
  onLayout,
}: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const text = TextStyles(useAppContext().theme);
  // The comparison with true makes a missing user or a missing flag count as having no team.
  const hasTeam = useCurrentUser((employee) => employee?.has_team_members === true);
  // Comes after `styles.footer` in the style array below and thus replaces the 16 at the bottom,
  // while the other sides keep it.
  const paddingBottom = bottom + BOTTOM_NAVIGATION_SPACING;
  // The empty view still takes up the space at the bottom of the screen and still reports its
  // height. This return has to stay below the hooks, because React needs them to run in the same
  // order at each render.
  if (!hasTeam) return <View onLayout={onLayout} style={{ paddingBottom }} />;
  // While the box isn't ticked, only the checkbox is drawn, so the footer then offers no way to
  // submit.
  return (
    // The choice of a team member moves "Cancel" to where the checkbox was pressed.
    <StepView
      step={isForMember ? 1 : 0}
      onLayout={onLayout}
      style={[styles.footer, { paddingBottom }]}
    >
      <LabelledCheckBox
        title={t('create_request_for_a_team_member')}
        toggle={isForMember}
        setToggle={onToggle}
      />
      {isForMember ? (
        <>
          <SelectPlaceholder
            label={t('team_member')}
            value={getLocalizedFullName(member)}
            placeholder={t('select_one_team_member')}
            picture={
              member ? (
                <Avatar size="s" source={member.avatar_thumb} name={getLocalizedFullName(member)} />
              ) : undefined
            }
            IconRight={images.down_arrow}
            onPress={onPressMember}
          />
          <View style={styles.buttons}>
            <CustomButton
              text={t('cancel')}
              onPress={onCancel}
              style={[styles.button, styles.cancel]}
              textStyle={text.textSemiBold16Blackish}
            />
            <CustomButton
              text={t('next')}
              disabled={!canSubmit}
              onPress={onSubmit}
              style={styles.button}
            />
          </View>
        </>
      ) : null}
    </StepView>
  );
}

const styles = StyleSheet.create({
  footer: {
    gap: 16,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: appColors.BORDER,
    backgroundColor: appColors.WHITE,
  },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  cancel: { borderWidth: 1, borderColor: appColors.GRAY, backgroundColor: appColors.WHITE },
});
