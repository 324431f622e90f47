/*
 * Renders an HTML string as native views: the string is parsed into a list of blocks, and each
 * block is drawn according to its type. A table cell holds blocks of its own, so tables lead back
 * into the same list component, as deep as the parsed data goes. The remaining props travel
 * unchanged through each level down to the text, so a link colour also applies inside cells.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useBaseDesignTokens } from '@/design-system/theme/TokenProvider';
import { links } from '@/platform/links';
import { Pressable } from '@/platform/pressable';
import { AutosizeImage } from '../../fields/Attachments/AutosizeImage';
import { HtmlTable } from './HtmlTable';
import { HtmlText } from './HtmlText';
import { type Block, readHtml } from './readHtml';

type Look = Omit<ComponentProps<typeof HtmlText>, 'block'>;

/**
 * Shows HTML from the service with the client's own text styles. It is parsed again only when it
 * changes.
 */
export function MemoizedRenderHtml({ source, ...look }: { source: { html: string } } & Look) {
  return <Blocks {...look} blocks={readHtml(source.html)} />;
}

const Blocks = ({ blocks, ...look }: { blocks: Block[] } & Look) => (
  <View style={styles.blocks}>
    {blocks.map((block, index) => (
      <HtmlBlock {...look} key={index} block={block} />
    ))}
  </View>
);

function HtmlBlock({ block, ...look }: { block: Block } & Look) {
  const { border } = useBaseDesignTokens().tokens.colors.sys;
  const line = { borderColor: border.secondary };
  // Blocks are keyed by index, so this state stays with the position when the HTML changes. A
  // successful load therefore has to reset it, or the next image in this place would keep the
  // layout of a failure.
  const [hasFailed, setHasFailed] = useState(false);
  switch (block.type) {
    case 'line':
      return <Separator />;
    case 'image': {
      const { address, label, link, width } = block;
      // The limit sits on the image or on the link around it, not on both: a width of 50% would
      // otherwise apply twice and leave 25%.
      const room = width ? { maxWidth: width } : null;
      const image = (
        <AutosizeImage
          accessibilityLabel={label}
          source={{ uri: address }}
          isEnlarged={false}
          style={[styles.image, !link && room]}
          onError={() => setHasFailed(true)}
          onLoad={() => setHasFailed(false)}
          failureStyle={styles.failure}
        />
      );
      if (!link) return image;
      // `||` also replaces an empty label, which is what an image without `alt` has. After a
      // failure the link gives up its limit, so that the error has room.
      return (
        <Pressable
          role="link"
          aria-label={label || link}
          onPress={() => void links.open(link)}
          style={hasFailed ? null : room}
        >
          {image}
        </Pressable>
      );
    }
    case 'table':
      return (
        <HtmlTable rows={block.rows} renderCell={(cell) => <Blocks {...look} blocks={cell} />} />
      );
    // The first level isn't indented, the third by 32. Inside a list the marker's box is drawn
    // even without a marker, so that an item's second paragraph lines up with its first.
    case 'text':
      return (
        <View
          style={[
            styles.text,
            block.depth > 1 && { marginStart: (block.depth - 1) * 16 },
            block.isQuote && [styles.quote, line],
          ]}
        >
          {block.depth > 0 ? (
            <Typography appearance="secondary" style={styles.marker}>
              {block.marker}
            </Typography>
          ) : null}
          <HtmlText {...look} block={block} />
        </View>
      );
  }
}

const styles = StyleSheet.create({
  blocks: { gap: 12 },
  image: { width: '100%', borderRadius: 8 },
  // A small image, such as a logo, has no room for the error.
  failure: { maxWidth: '100%', aspectRatio: 'auto' },
  text: { flexDirection: 'row' },
  quote: { borderStartWidth: 3, paddingStart: 12 },
  marker: { minWidth: 20 },
});
