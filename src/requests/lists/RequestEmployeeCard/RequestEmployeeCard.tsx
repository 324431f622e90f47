/*
 * Lays out a person in one row: photo, then name above job, then whatever the caller passes as
 * children. The full name is worked out once and serves both the text and the avatar.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { RequestPerson } from '@/data/requests/RequestDetails';
import { Avatar, type AvatarProps } from '@/design-system/Avatar/Avatar';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { getJobAndCode, getLocalizedFullName } from '@/utils/personNames';
import { getPhotoAddress } from './getPhotoAddress';

type Props = {
  employee: RequestPerson | null | undefined;
  avatarSize?: AvatarProps['size'];
  /**
   * Applied last, so it can override the row's own alignment and gap.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Shown at the end of the row. */
  children?: ReactNode;
};

const { flex, gap4, gap12, rowCenter } = layoutSharedStyles;

/** Photo, name and job of the employee whom a request is about. */
export function RequestEmployeeCard({
  employee,
  avatarSize = 'xxl',
  containerStyle,
  children,
}: Props) {
  // A null employee is allowed: the name and job helpers get it as it is, and the photo is then
  // undefined.
  const name = getLocalizedFullName(employee);
  return (
    <View style={[rowCenter, gap12, containerStyle]}>
      <Avatar size={avatarSize} name={name} source={getPhotoAddress(employee?.avatar_thumb)} />
      <View style={[flex, gap4]}>
        <Typography variant="titleSmall">{name}</Typography>
        <Typography variant="bodySmall" appearance="tertiary">
          {getJobAndCode(employee)}
        </Typography>
      </View>
      {children}
    </View>
  );
}
