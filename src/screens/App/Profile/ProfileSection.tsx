/*
 * Renders a section title and a row for each of its items, binding the shared press and switch
 * callbacks to the item.
 */
import { View } from 'react-native';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { ProfileListItem } from './ProfileListItem';
import type { ProfileItem, ProfileSectionModel } from './profileSections';

type Props = {
  section: ProfileSectionModel;
  onPressItem: (item: ProfileItem) => void;
  /**
   * Called for each item, also for those without a switch, so it has to return a boolean for any
   * of them.
   */
  getSwitchValue: (item: ProfileItem) => boolean;
};

export function ProfileSection({ section, onPressItem, getSwitchValue }: Props) {
  return (
    <View>
      <Typography variant="titleMedium" style={layoutSharedStyles.mb4}>
        {section.title}
      </Typography>
      {section.items.map((item) => (
        <ProfileListItem
          key={item.id}
          item={item}
          switchValue={getSwitchValue(item)}
          onPress={() => onPressItem(item)}
        />
      ))}
    </View>
  );
}
