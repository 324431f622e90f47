/*
 * Shows badges by variant and appearance, then with numbers, an icon or only a dot, and finally
 * attached to an icon. The numbers include 0 and values above 99, where the display of a count is
 * most likely to go wrong.
 */
import { View } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { ElementWithBadge } from '@/design-system/Badge/ElementWithBadge';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { sample } from '../sample';

/**
 * `as const` keeps the literal types, without which "row" would be a plain string and not fit the
 * style's type. The last row below overrides the gap of 8 with 32, as later styles in an array
 * win.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 } as const;
const APPEARANCES = ['info', 'success', 'warning', 'danger'] as const;

export function BadgeSection() {
  const text = sample('Approved', 'معتمدة');
  return (
    <View style={{ gap: 12 }}>
      {(['primary', 'secondary'] as const).map((variant) => (
        <View key={variant} style={row}>
          {APPEARANCES.map((appearance) => (
            <Badge key={appearance} variant={variant} appearance={appearance} text={text} />
          ))}
        </View>
      ))}
      <View style={row}>
        <Badge text={0} />
        <Badge text={100} appearance="danger" />
        <Badge text={text} appearance="success" iconLeading={IconEnum.CircleCheckSolid} />
        <Badge dot appearance="danger" />
      </View>
      <View style={[row, { gap: 32, paddingTop: 12 }]}>
        <ElementWithBadge text={7} appearance="danger">
          <Icon icon={IconEnum.Bell} size={8} />
        </ElementWithBadge>
        <ElementWithBadge text={120} appearance="danger" allowBadgeMoreThanElement>
          <Icon icon={IconEnum.Bell} size={8} />
        </ElementWithBadge>
        <ElementWithBadge dot appearance="danger" offset={[6, 4]}>
          <Icon icon={IconEnum.Bell} size={8} />
        </ElementWithBadge>
      </View>
    </View>
  );
}
