/*
 * Shows a strip of request shortcuts on home, with a last card that opens the global request
 * modal. The query for the applicable types decides what a press does: an offered type opens its
 * form, and any other opens the permission sheet with the name of that request. Earned salary
 * differs, as it joins the strip only when offered and may lead to a welcome screen first. While
 * there is no data, placeholders or a failure message take the place of the strip.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Strip } from '@/components/lists/Strip/Strip';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { HOMESCREENV2_EVENTS } from '@/core/telemetry/HOMESCREENV2_EVENTS';
import { useApplicableRequestTypesQuery } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { drawings } from '@/design-system/images/drawings';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { normalize } from '@/design-system/text/normalize';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { useHomeEvent } from '../data/session/useHomeEvent';
import { useGlobalRequestModalStore } from '../start/useGlobalRequestModalStore';
import { RequestPermissionModal } from './RequestPermissionModal';
import { styles } from './styles';

type Shortcut = {
  /** The shortcut is shown only if the employee may file this type. */
  type: string;
  /**
   * A translation key, translated both for the card and for the name in the permission sheet.
   */
  label: TranslationKey;
  icon: string;
  /** The `request_type` parameter of the form's route. */
  request_type: string;
  /**
   * Sent on a press whether the form or the permission sheet opens. Without it nothing is sent.
   */
  event?: string;
};

/**
 * Kept apart from the fixed shortcuts because it is added conditionally and has its own path in
 * press.
 */
const EARNED_SALARY: Shortcut = {
  type: 'EwaRequest',
  label: 'label.earned_salary',
  icon: drawings.coins,
  request_type: 'label.earned_salary',
};

/**
 * These three are drawn even if the employee may not file them. The check comes on the press.
 */
const SHORTCUTS: readonly Shortcut[] = [
  {
    type: 'MissingPunchRequest',
    label: 'label.punch_correction',
    icon: drawings.fingerprint,
    request_type: 'correction',
    event: HOMESCREENV2_EVENTS.PUNCH_CORRECTION_CLICKED,
  },
  {
    type: 'LeaveRequest',
    label: 'label.leave_request',
    icon: drawings.palm,
    request_type: 'leave',
    event: HOMESCREENV2_EVENTS.LEAVE_REQUEST_CLICKED,
  },
  {
    type: 'OvertimeRequest',
    label: 'label.overtime_request',
    icon: drawings.clockPlus,
    request_type: 'overtime',
    event: HOMESCREENV2_EVENTS.OVERTIME_REQUEST_CLICKED,
  },
];

/** Shortcuts to the requests that most people file, and a button for all others. */
export function RequestSection() {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { strip, card, requestCard, newRequestCard } = styles(theme);
  const text = TextStyles(theme).textMedium14GrayModern800;
  const navigation = useAppNavigation();
  const sendEvent = useHomeEvent();
  const user = useCurrentUser();
  const { data, error, refetch } = useApplicableRequestTypesQuery(user?.id);
  const { setIsModalOpen } = useGlobalRequestModalStore();
  const permission = useRef<BottomSheetModalRef>(null);
  const [selectedRequest, setSelectedRequest] = useState('');

  // Data from an earlier load wins over an error, so a failed reload does not take the shortcuts
  // away. These early returns must stay below the hooks, which React needs to run in the same
  // order on every render.
  if (error && !data) return <LoadFailure error={error} onRetry={refetch} isSmall />;
  if (!data) {
    return (
      <Strip contentContainerStyle={[strip, own.strip, own.loading]}>
        {(['30%', '25%', '30%'] as const).map((width, index) => (
          <Skeleton key={index} style={[own.placeholder, { width }]} />
        ))}
        {/* An unseen card makes room for the others, so that nothing below moves. */}
        <View aria-hidden style={[card, requestCard, newRequestCard, own.unseen]}>
          <Picture source={images.plus} size={20} />
          <CustomText text={t('label.new_request')} numberOfLines={1} style={text} />
        </View>
      </Strip>
    );
  }

  // A set makes the lookups by type simple. If the response has no list, the set is empty: earned
  // salary is left out, and each fixed shortcut leads to the permission sheet.
  const offered = new Set(data.data?.request_types?.map(({ type }) => type));
  // True when the organization's state is 'active' and the user is not registered. A user without
  // ewa_config counts as not registered, and a missing organization gives false.
  const isWageAccessAwaited =
    user?.organization?.ewa_config?.state === 'active' && !user.ewa_config?.registered;

  function press({ type, label, request_type, event }: Shortcut) {
    // This check comes before the one for offered types, so an unregistered employee reaches the
    // welcome screen and not the form. The return also skips the state and the event below.
    if (type === EARNED_SALARY.type && isWageAccessAwaited) {
      navigation.navigate('WelcomeEwaScreen');
      return;
    }
    // The type is compared with the offered ones, while the form receives request_type, which is a
    // different string: 'LeaveRequest' is looked up, and 'leave' is passed on.
    if (offered.has(type)) navigation.navigate('RequestSubmissionScreen', { request_type });
    else permission.current?.present();
    // The name is set in the same press that presents the sheet, so the sheet renders with the
    // request just chosen. After opening a form it is set as well, but nothing shows it then.
    setSelectedRequest(t(label));
    if (event) sendEvent(event);
  }

  // Earned salary goes first when offered, which makes four shortcuts in place of three. A new
  // array is built, so the shared list stays unchanged.
  const shortcuts = offered.has(EARNED_SALARY.type) ? [EARNED_SALARY, ...SHORTCUTS] : SHORTCUTS;
  return (
    <>
      <Strip contentContainerStyle={[strip, own.strip]}>
        {shortcuts.map((shortcut) => (
          <Pressable
            key={shortcut.type}
            role="button"
            onPress={() => press(shortcut)}
            style={[card, requestCard]}
          >
            <Picture source={shortcut.icon} size={20} color={theme.GrayModern800} />
            <CustomText text={t(shortcut.label)} numberOfLines={1} style={text} />
          </Pressable>
        ))}
        <Pressable
          role="button"
          onPress={() => setIsModalOpen(true)}
          style={[card, requestCard, newRequestCard]}
        >
          <Picture source={images.plus} size={20} color={theme.GrayModern800} />
          <CustomText text={t('label.new_request')} numberOfLines={1} style={text} />
        </Pressable>
      </Strip>
      <RequestPermissionModal ref={permission} selectedRequest={selectedRequest} />
    </>
  );
}

/**
 * The unseen card has no width or side padding, yet its icon and text still give it height, and
 * that height carries over to the loading strip.
 */
const own = StyleSheet.create({
  // Room for the cards' shadows.
  strip: { paddingVertical: 4 },
  loading: { flexGrow: 1, alignItems: 'center' },
  unseen: { width: 0, minWidth: 0, marginStart: -12, paddingHorizontal: 0, opacity: 0 },
  placeholder: { height: normalize(70), borderRadius: 10 },
});
