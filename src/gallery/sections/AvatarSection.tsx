/*
 * Shows avatars in their sizes, colors and statuses, with initials, photo or icon, followed by
 * fallbacks and groups. One list of twelve sample people feeds the three groups, which differ in
 * length, size and limit.
 */
import { View } from 'react-native';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { AvatarGroup } from '@/design-system/Avatar/AvatarGroup';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { sample } from '../sample';

const SIZES = ['xxl', 'xl', 'l', 'm', 's'] as const;
const COLORS = ['grey', 'green', 'blue', 'red', 'yellow'] as const;
/**
 * An image inside its own address, so it loads without a network. The encoding is needed because a
 * bare "#", as in the fill colors, would end the address there.
 */
const PHOTO = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><rect width="8" height="8" fill="#84adff"/><circle cx="4" cy="3" r="1.6" fill="#fff"/><circle cx="4" cy="8" r="3" fill="#fff"/></svg>',
)}`;
const row = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;

export function AvatarSection() {
  // Both texts need three names separated by a plain comma, not the Arabic one, or the split
  // returns a single name.
  const names = sample('Sarah Ali,Omar Khan,Lina Haddad', 'سارة علي,عمر خان,لينا حداد').split(',');
  // Names repeat after 3 and colors after 5, so no pair occurs twice among the twelve: index 4 is
  // the second name in yellow, index 5 the third in grey. Only index 1 has a photo.
  const people = Array.from({ length: 12 }, (_, index) => ({
    item: { name: names[index % 3], color: COLORS[index % 5], source: index === 1 ? PHOTO : null },
  }));
  return (
    <View style={{ gap: 12 }}>
      <View style={row}>
        {SIZES.map((size) => (
          <Avatar key={size} size={size} name={names[0]} avatarStatus="online" />
        ))}
      </View>
      <View style={row}>
        {SIZES.map((size) => (
          <Avatar key={size} size={size} name={names[0]} source={PHOTO} avatarStatus="offline" />
        ))}
      </View>
      <View style={row}>
        {COLORS.map((color) => (
          <Avatar key={color} variant="icon" icon={IconEnum.Bell} color={color} size="xxl" />
        ))}
      </View>
      <View style={row}>
        <Avatar source="/missing.png" name={names[1]} />
        <Avatar />
        <AvatarGroup items={people} maxCount={5} />
        <AvatarGroup items={people.slice(0, 3)} size="s" />
      </View>
      <AvatarGroup items={people} size="l" />
    </View>
  );
}
