/*
 * Builds the style sheet for a card's placeholder inside the themed-styles hook, so that borders,
 * spacing and most sizes come from the theme's component dimensions and colours. The badge's width
 * is the one fixed size.
 */
import { StyleSheet } from 'react-native';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';

/** Styles of the skeleton of a card and of its avatar, badge and buttons. */
export const useHomeCardSkeletonStyles = () =>
  useBaseThemedStyles('HomeCardSkeleton', ({ colors, dimensions }) => {
    const { card, avatar, badge, btn, separator } = dimensions.comp;
    // Shared by both button styles: `iconButton` adds a width equal to the height and is square,
    // while `button` sets no width.
    const button = { height: btn.m.height, borderRadius: btn.m.borderRadius };
    return StyleSheet.create({
      container: {
        borderWidth: card.borderWidth,
        borderRadius: card.borderRadius,
        borderStyle: card.strokeStyle,
        borderColor: colors.comp.card.default.border.default,
      },
      content: { padding: card.spacing },
      contentColumnGap: { gap: card.gap },
      avatar: { width: avatar.l.width, height: avatar.l.height },
      badge: { width: 56, height: badge.m.height },
      button,
      iconButton: { ...button, width: btn.m.height },
      separator: { height: separator.thickness },
    });
  });
