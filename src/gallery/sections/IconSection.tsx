/*
 * Draws an icon for each entry of IconEnum, labelled with its name, then a resized,
 * direction-aware one and one from raw SVG text.
 */
import { View } from 'react-native';
import { GeneralIcon } from '@/design-system/Icon/GeneralIcon';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';

/**
 * The stroke is currentColor, so the ring has no colour of its own and takes the one that applies
 * where it is drawn.
 */
const SVG =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="9" fill="none" stroke="currentColor" stroke-width="2"/></svg>';

export function IconSection() {
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
      {Object.entries(IconEnum).map(([name, icon]) => (
        <Icon key={name} icon={icon} accessibilityLabel={name} />
      ))}
      <Icon icon={IconEnum.ArrowRight} flipForRTL appearance="stateDanger" size={8} />
      <GeneralIcon icon={SVG} size={null} style={{ fontSize: 24, color: '#f04437' }} />
    </View>
  );
}
