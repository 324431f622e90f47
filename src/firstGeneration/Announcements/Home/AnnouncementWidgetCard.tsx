import { Pressable, StyleSheet, View } from 'react-native';
import { MemoizedRenderHtml } from '@/components/messages/MemoizedRenderHtml/MemoizedRenderHtml';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { HOMESCREENV2_EVENTS } from '@/core/telemetry/HOMESCREENV2_EVENTS';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';
import { LinearGradient } from '@/design-system/images/LinearGradient';
import { appColors } from '@/design-system/palette/appColors';
import { getAge } from '@/utils/getAge';
import { useHomeEvent } from '../../data/session/useHomeEvent';
import { LegacyCard } from '../../widgets/LegacyCard/LegacyCard';
import { AnnouncementActions } from '../AnnouncementActions';
import { AnnouncementAttachmentView } from '../AnnouncementAttachmentView';
import { AnnouncementHeading } from '../AnnouncementHeading';
import { ANNOUNCEMENT_CARD_WIDTH } from '../announcementConstants';

/** Fades out a text that is too long, instead of cutting through a line. */
const FADE = ['#FFFFFF00', appColors.WHITE] as const;

type Props = { announcementRecipient: AnnouncementRecipient; onMarkRead: () => void };

/** An unread announcement on home. Opening it doesn't mark it as read; the button below it does. */
export function AnnouncementWidgetCard({ announcementRecipient, onMarkRead }: Props) {
  const navigation = useAppNavigation();
  const sendEvent = useHomeEvent();
  const { announcement } = announcementRecipient;
  const { attachments, body, created_at } = announcement;
  const open = () => navigation.navigate('AnnouncementDetailsScreen', { announcementRecipient });
  const press = () => {
    open();
    sendEvent(HOMESCREENV2_EVENTS.ANNOUNCEMENT_CLICKED, { announcementTime: getAge(created_at) });
  };
  return (
    <LegacyCard containerStyle={styles.card}>
      {/* A press on the picture or on empty space opens the announcement too. Keyboards and screen
          readers get only the inner button with the text. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={press}
        style={({ pressed }) => [styles.all, pressed && styles.pressed]}
      >
        <Pressable
          role="button"
          onPress={press}
          style={({ pressed }) => [styles.content, pressed && styles.pressed]}
        >
          <AnnouncementHeading announcement={announcement} />
          {body ? (
            <View style={[styles.body, { height: attachments?.length ? 50 : 120 }]}>
              <MemoizedRenderHtml source={{ html: body }} />
              <LinearGradient colors={FADE} style={styles.fade} />
            </View>
          ) : null}
        </Pressable>
        <AnnouncementAttachmentView attachments={attachments} showAllAttachments={false} />
      </Pressable>
      <View style={styles.actions}>
        <AnnouncementActions
          announcementRecipient={announcementRecipient}
          onComment={open}
          onMarkRead={onMarkRead}
        />
      </View>
    </LegacyCard>
  );
}

const styles = StyleSheet.create({
  card: {
    width: ANNOUNCEMENT_CARD_WIDTH,
    paddingVertical: 16,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 0,
  },
  // Keeps the buttons of all cards at the same height, however long the announcements are.
  all: { flexGrow: 1 },
  content: { gap: 12 },
  pressed: { opacity: 0.6 },
  body: { overflow: 'hidden', pointerEvents: 'none' },
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 20 },
  actions: { paddingTop: 12 },
});
