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

/** Lets a text that goes on run out instead of cutting a line in half. */
const FADE = ['#FFFFFF00', appColors.WHITE] as const;

type Props = { announcementRecipient: AnnouncementRecipient; onMarkRead: () => void };

/** An unread announcement on home. Opening it there marks nothing: whoever reads it says so. */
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
      {/* Picture and free room open it too; whoever can't see or point has the text alone as a button. */}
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
  // Keeps the buttons at the same height, however much the announcements say.
  all: { flexGrow: 1 },
  content: { gap: 12 },
  pressed: { opacity: 0.6 },
  body: { overflow: 'hidden', pointerEvents: 'none' },
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 20 },
  actions: { paddingTop: 12 },
});
