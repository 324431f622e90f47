import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NOTHING } from '@/data/spend/spendTexts';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Card } from '@/design-system/Card/Card';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  date: string;
  badges: ReactNode;
  title: string | null | undefined;
  /** The owner, in lists that show names; null when the name is unknown. */
  person?: string | null;
  /** Below the title. */
  lines: readonly (string | null | undefined)[];
  /** A button for the next action, at the end of the lines. */
  action?: ReactNode;
  onPress: () => void;
  /** Below everything else. */
  children?: ReactNode;
};

const { flex, flexShrink, gap4, gap8, row, rowCenter, spaceBetween, wrap } = layoutSharedStyles;

/** A claim or a report in a list. */
export function SpendCard({
  date,
  badges,
  title,
  person,
  lines,
  action,
  onPress,
  children,
}: Props) {
  return (
    <Card interactive accessibilityLabel={title || NOTHING} onPress={onPress}>
      <View style={[rowCenter, spaceBetween, gap8, wrap]}>
        <Typography appearance="tertiary">{date}</Typography>
        <View style={[row, gap4, flexShrink, wrap]}>{badges}</View>
      </View>
      <View style={[rowCenter, gap8]}>
        {person === undefined ? null : <Avatar size="l" name={person ?? undefined} />}
        <View style={flex}>
          <Typography variant="titleSmall" appearance="secondary" numberOfLines={1}>
            {title || NOTHING}
          </Typography>
          {[person === null ? NOTHING : person, ...lines].map((line, index) =>
            line ? (
              <Typography key={index} appearance="tertiary" numberOfLines={1}>
                {line}
              </Typography>
            ) : null,
          )}
        </View>
        {action}
      </View>
      {children}
    </Card>
  );
}
