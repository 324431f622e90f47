/*
 * Shows a person's avatar with the name above the employee id, and a dash for whichever of the two
 * is missing.
 */
import { View } from 'react-native';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

const { flex, gap12, rowCenter } = layoutSharedStyles;

/**
 * An empty name counts as missing and becomes a dash, whereas an id of 0 would still be shown.
 */
type Props = { name: string | undefined; employeeId: number | undefined };

/** The owner of a claim or report. */
export const SpendPerson = ({ name, employeeId }: Props) => (
  <View style={[rowCenter, gap12]}>
    <Avatar size="xl" name={name} />
    <View style={flex}>
      <Typography variant="titleSmall">{name || '-'}</Typography>
      <Typography variant="bodySmall" appearance="tertiary">
        {employeeId ?? '-'}
      </Typography>
    </View>
  </View>
);
