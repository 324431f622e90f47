/*
 * Shows a card with a fixed text beside a picture. A press opens the notification screen and is
 * tracked. The card loads nothing and looks the same whether or not there is something unread.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { Card } from '@/design-system/Card/Card';
import { inboxBanner } from '@/design-system/images/illustrations/inboxBanner';
import { Picture } from '@/design-system/images/Picture';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useBaseDesignTokens } from '@/design-system/theme/TokenProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';
import { HomeEvents } from '../HomeEvents';

type Props = { containerStyle?: StyleProp<ViewStyle> };

export function InboxBanner({ containerStyle }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { trackEvent } = useAnalytics();
  // Read from the card's design tokens, so that the picture's negative margin follows them: a
  // `spacing` of 16 gives a margin of -16, which moves the picture 16 closer to the end edge of
  // the card.
  const { spacing } = useBaseDesignTokens().tokens.dimensions.comp.card;
  // In a right-to-left layout the row runs the other way, so the picture is mirrored to match. The
  // margin needs no such case, because `marginEnd` follows the direction by itself.
  return (
    <Card
      interactive
      onPress={() => {
        navigation.navigate('NotificationScreenV2');
        void trackEvent(HomeEvents.InboxBannerClicked);
      }}
      style={[styles.card, containerStyle]}
      contentWrapperStyle={styles.content}
    >
      <View style={layoutSharedStyles.flex}>
        <Typography variant="labelLarge" appearance="accent">
          {t('label.everything_in_one_place')}
        </Typography>
        <Typography appearance="secondary">
          {t('home.everything_in_one_place.description')}
        </Typography>
      </View>
      <Picture
        source={inboxBanner}
        style={[{ marginEnd: -spacing }, direction.isRTL && layoutSharedStyles.flipX]}
      />
    </Card>
  );
}

/**
 * `containerStyle` is applied after `card`, so a caller that passes its own `marginHorizontal`
 * replaces this one.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: layoutPadding },
  content: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
