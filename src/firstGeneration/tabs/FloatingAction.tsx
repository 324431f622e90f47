import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HOMESCREENV2_EVENTS } from '@/core/telemetry/HOMESCREENV2_EVENTS';
import { plusCircle } from '@/design-system/images/glyphs/arrows';
import { LinearGradient } from '@/design-system/images/LinearGradient';
import { Picture } from '@/design-system/images/Picture';
import { useTolmTokens } from '@/design-system/layout/tolmTokens';
import { appColors } from '@/design-system/palette/appColors';
import { CustomText } from '@/design-system/text/CustomText';
import { normalize } from '@/design-system/text/normalize';
import { useTranslation } from '@/i18n/useTranslation';
import { motion } from '@/platform/motion';
import { useHomeEvent } from '../data/session/useHomeEvent';
import { useGlobalRequestModalStore } from '../start/useGlobalRequestModalStore';
import { useFloatingActionReturn } from '../widgets/FloatingAction/useFloatingActionReturn';
import {
  showFloatingAction,
  useFloatingActionStore,
} from '../widgets/FloatingAction/useFloatingActionStore';
import { fontSizes } from '../widgets/fontSizes';
import { sparkleFill } from './filledGlyphs';
import { useOpenAssistant } from './useOpenAssistant';

type Props = {
  isAssistantOpen: boolean;
  /** The name of the open tab. */
  tab?: string;
};

const fading = motion.getTransition(['opacity', 'transform'], 180);

/**
 * Opens the assistant. Without the assistant, the tab bar has no entry for a new request, and this
 * button starts one instead.
 */
export function FloatingAction({ isAssistantOpen, tab }: Props) {
  const { t, locale } = useTranslation();
  const { bottom: inset } = useSafeAreaInsets();
  const { TOLM_PRIMARY_BUTTON_BG } = useTolmTokens();
  const { setIsModalOpen } = useGlobalRequestModalStore();
  const sendHomeEvent = useHomeEvent();
  const onChatBotIconPressed = useOpenAssistant();
  const bottom = inset ? inset + normalize(62) : normalize(84);
  const isAway = useFloatingActionStore((state) => state.isAway);
  useFloatingActionReturn(tab);
  const look = [styles.raised, fading, isAway && styles.away];

  if (isAssistantOpen) {
    return (
      <View style={[styles.edge, { bottom }]}>
        <motion.Pressable
          role="button"
          aria-label={t('label.kelvoai')}
          onPress={onChatBotIconPressed}
          // Keyboard focus can reach the button while it is hidden, and then shows it.
          onFocus={showFloatingAction}
          style={[look, styles.handle]}
        >
          <LinearGradient
            colors={[appColors.PurpleKelvoAiIcon, appColors.PRIMARY600]}
            start={{ x: 1, y: 0.9 }}
            end={{ x: 0.3, y: 0 }}
            style={styles.assistant}
          >
            <Picture source={sparkleFill} size={20} color={appColors.WHITE} />
          </LinearGradient>
        </motion.Pressable>
      </View>
    );
  }
  // The spend tab has a button of its own in this place.
  if (tab === 'SpendTabScreen') return null;
  return (
    <motion.Pressable
      role="button"
      aria-label={t('label.new_request')}
      onFocus={showFloatingAction}
      onPress={() => {
        setIsModalOpen(true);
        sendHomeEvent(HOMESCREENV2_EVENTS.NEW_REQUEST_CLICKED);
      }}
      style={[look, styles.newRequest, { bottom, backgroundColor: TOLM_PRIMARY_BUTTON_BG }]}
    >
      <Picture source={plusCircle} size={12} color={appColors.WHITE} />
      <CustomText
        text={t('label.new_request')}
        style={[fontSizes.medium14, styles.label, { lineHeight: locale === 'ar' ? 25 : 21 }]}
      />
    </motion.Pressable>
  );
}

const styles = StyleSheet.create({
  raised: { boxShadow: '0px 2px 3.84px rgba(16, 24, 40, 0.15)' },
  away: { opacity: 0, transform: [{ translateY: 24 }], pointerEvents: 'none' },
  // The button lies at the edge of the screen, within the page's margin, so that it covers nothing
  // that can be pressed. Its enlarged touch area ends at the edge of the screen.
  edge: {
    position: 'absolute',
    end: 0,
    width: 38,
    alignItems: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  handle: { borderStartStartRadius: 24, borderEndStartRadius: 24 },
  assistant: {
    width: 32,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderStartStartRadius: 24,
    borderEndStartRadius: 24,
  },
  newRequest: {
    position: 'absolute',
    end: normalize(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  label: { color: appColors.WHITE },
});
