/*
 * Lays out a row with the avatar, then the time, title, description and buttons in a column, then
 * the children. The caller supplies texts that are ready to show, and parts that are missing take
 * no space.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Typography } from '@/design-system/Typography/Typography';
import type { WorkflowPersonContent } from './requestWorkflowHelpers';

/**
 * `Partial` makes each part of the content optional, so each is tested before it is drawn.
 */
type Props = Partial<WorkflowPersonContent> & {
  /** Time of the person's action. */
  time?: string;
  /**
   * Has no effect without `time`.
   */
  timeTestID?: string;
  /** Buttons below the texts. */
  actions?: ReactNode;
  /** At the end of the row. */
  children?: ReactNode;
};

/** A person who has acted on a request, with the time. */
export function WorkflowPerson({
  avatarVariant,
  avatarColor,
  avatarIcon,
  avatarName,
  avatarSource,
  title,
  description,
  time,
  timeTestID,
  actions,
  children,
}: Props) {
  // An empty text is left out like an absent one. Without `avatarVariant` there is no avatar, even
  // if a name or a source is given.
  return (
    <View style={styles.row}>
      {avatarVariant ? (
        <Avatar
          size="l"
          variant={avatarVariant}
          color={avatarColor}
          icon={avatarIcon}
          name={avatarName}
          source={avatarSource}
        />
      ) : null}
      <View style={styles.texts}>
        {time ? (
          <Typography variant="bodySmall" appearance="tertiary" testID={timeTestID}>
            {time}
          </Typography>
        ) : null}
        {title ? (
          <Typography variant="titleSmall" appearance="secondary">
            {title}
          </Typography>
        ) : null}
        {description ? (
          <Typography variant="bodySmall" appearance="tertiary">
            {description}
          </Typography>
        ) : null}
        {actions ? <View style={styles.actions}>{actions}</View> : null}
      </View>
      {children}
    </View>
  );
}

/**
 * The texts take the free width, which moves the children to the end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  texts: { flex: 1 },
  actions: { flexDirection: 'row', gap: 8, marginTop: 8 },
});
