import { StyleSheet } from 'react-native';
import { useLinkThemedStyles } from '@/design-system/Link/Link';
import { Typography } from '@/design-system/Typography/Typography';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';
import { direction } from '@/platform/direction';
import { links } from '@/platform/links';
import type { Marks, TextBlock } from './readHtml';

const VARIANTS = { large: 'titleMedium', small: 'titleSmall' } as const;

function getDecoration({ isUnderlined, isStruck, link }: Marks) {
  if (isStruck) return isUnderlined ? 'both' : 'lineThrough';
  return isUnderlined || link ? 'underline' : null;
}

/**
 * `Typography` takes "left" as the start of a line and "right" as its end, so both are swapped in
 * right-to-left.
 */
function getAlignment({ align }: TextBlock) {
  if (!align || align === 'center') return align;
  return (align === 'right') === direction.isRTL ? 'left' : 'right';
}

type Props = {
  block: TextBlock;
  /** Replaces the client's own colour for links. */
  linkColor?: string;
};

export function HtmlText({ block, linkColor }: Props) {
  const { themedStyles } = useTypographyVariantStyles();
  const { primary: linkStyle } = useLinkThemedStyles().themedStyles;
  // Bold text needs its own font family. With `fontWeight` alone, a browser would embolden the
  // regular font artificially.
  const bold = { fontFamily: themedStyles.titleSmall.fontFamily };
  return (
    <Typography
      variant={block.heading ? VARIANTS[block.heading] : 'bodyMedium'}
      appearance="secondary"
      align={getAlignment(block)}
      selectable
      style={styles.text}
    >
      {block.spans.map((span, index) => {
        const { color, fontSize, link, text } = span;
        return (
          <Typography
            key={index}
            variant={null}
            appearance={null}
            decoration={getDecoration(span)}
            {...(link && {
              accessibilityRole: 'link',
              tabIndex: 0,
              onPress: () => void links.open(link),
            })}
            style={[
              span.isBold && bold,
              span.isItalic && styles.italic,
              color && { color },
              fontSize ? { fontSize, lineHeight: Math.round(fontSize * 1.5) } : null,
              link && [linkStyle, linkColor && { color: linkColor }],
            ]}
          >
            {text}
          </Typography>
        );
      })}
    </Typography>
  );
}

const styles = StyleSheet.create({
  // Not `flex: 1`: on a phone, that would be no width at all where the parent is as wide as its
  // content, such as a chat bubble.
  // In a browser, a text in a row would otherwise be at least as wide as its longest word.
  text: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  italic: { fontStyle: 'italic' },
});
