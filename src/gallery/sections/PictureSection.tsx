/*
 * Shows the picture assets in three groups: illustrations with an avatar, then the small signs of
 * drawings, then those of images. What counts as a sign is read from the SVG text, so new table
 * entries sort themselves.
 */
import { View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { emptyBox } from '@/design-system/images/illustrations/emptyBox';
import { noShift } from '@/design-system/images/illustrations/noShift';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { Typography } from '@/design-system/Typography/Typography';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } as const;
/**
 * A plain text search in the SVG source. The closing quote matters: width="24" matches, while
 * width="240" doesn't.
 */
const isSign = (source: string) => source.includes('width="24"');

/**
 * The caller filters with the same test, so the null branch isn't reached from this section.
 */
const Tile = ({ name, source }: { name: string; source: string }) => (
  <View style={{ width: 76, alignItems: 'center', gap: 4 }}>
    {isSign(source) ? <IconCreator Icon={source} size={26} color="#344054" /> : null}
    <Typography variant="labelSmall" appearance="tertiary" numberOfLines={1}>
      {name}
    </Typography>
  </View>
);

export function PictureSection() {
  // Takes what the sign rows below leave out of images. Entries of drawings that aren't signs
  // appear in neither place.
  const illustrations = Object.entries(images).filter(([, source]) => !isSign(source));
  return (
    <View style={{ gap: 24 }}>
      <View style={row}>
        {illustrations.map(([name, source]) => (
          <Picture key={name} source={source} />
        ))}
        <Picture source={noShift} />
        <Picture source={emptyBox} />
        <UserAvatar style={{ width: 40, height: 40, borderRadius: 20 }} />
      </View>
      {[drawings, images].map((table) => (
        <View key={Object.keys(table)[0]} style={row}>
          {Object.entries<string>(table)
            .filter(([, source]) => isSign(source))
            .map(([name, source]) => (
              <Tile key={name} name={name} source={source} />
            ))}
        </View>
      ))}
    </View>
  );
}
