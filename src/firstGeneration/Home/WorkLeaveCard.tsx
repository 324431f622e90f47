/*
 * A home screen card that leads an employee on leave to the resumption form. useAwaitedReturn
 * supplies the leave, the request details and the query behind them. A press on the card or on the
 * button of WorkLeaveModal runs the same handler, which fetches the request and passes it on to
 * RequestSubmissionScreen. The height of the card is kept in useHomeHeightsStore, so that the next
 * mount can reserve the same room before the answer is known.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { useHomeHeightsStore } from '../widgets/useHomeHeightsStore';
import { styles } from './styles';
import { useAwaitedReturn } from './useAwaitedReturn';
import { WorkLeaveModal } from './WorkLeaveModal';

/** Asks employees on leave whether they are back at work, and opens the form to confirm that. */
export function WorkLeaveCard() {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const { resumeCard, circle32 } = styles(theme);
  const navigation = useAppNavigation();
  const queryClient = useQueryClient();
  const { leave, isResume, details, query, isKnown } = useAwaitedReturn();
  const sheet = useRef<BottomSheetModalRef>(null);
  const [isOpening, setIsOpening] = useState(false);

  async function onPressWorkReturn() {
    // The two entry points share this guard, so a press during a running fetch doesn't open the
    // form twice.
    if (!leave?.id || isOpening) return;
    setIsOpening(true);
    try {
      // The form needs the request of this leave, which may not be the request that was opened
      // last.
      const leaveDetail = await queryClient.fetchQuery(query);
      // The fetch takes time, so the screen may have lost focus meanwhile, and then the form must
      // not open over another screen. A resumption that was already applied for needs no form
      // either. The finally block still runs after this return.
      if (!navigation.isFocused() || leaveDetail.is_resumption_applied) return;
      navigation.navigate('RequestSubmissionScreen', {
        request_type: 'leave_resumption',
        leaveDetail,
        leaveRequest: 'resume',
        runningLeave: leave,
      });
    } catch (failure) {
      toastFailure(failure);
    } finally {
      // Runs after success, early return and failure alike. Otherwise the card would stay dimmed
      // and ignore further presses.
      setIsOpening(false);
      sheet.current?.dismiss();
    }
  }

  const isAsked = leave !== undefined;
  // Read once without subscribing, so onLayout can write the height without a new render here.
  // With a stored height of 72, the wrapper takes 72 from the first render on, even while the
  // leave is still unknown.
  const [room, setRoom] = useState(() => useHomeHeightsStore.getState().resumeWork);
  // The reserved room is given up once the screen loses focus, so that the content below doesn't
  // jump in view.
  useEffect(() => navigation.addListener('blur', () => setRoom(undefined)), [navigation]);
  useEffect(() => {
    // While the answer is pending, isAsked is false too. Without isKnown, the stored height would
    // be erased on each load.
    if (isKnown && !isAsked) useHomeHeightsStore.setState({ resumeWork: undefined });
  }, [isKnown, isAsked]);

  return (
    <>
      {isAsked || room ? (
        <View style={{ minHeight: room }}>
          {isAsked ? (
            <Pressable
              role="button"
              aria-busy={isOpening}
              onLayout={({ nativeEvent }) =>
                useHomeHeightsStore.setState({ resumeWork: nativeEvent.layout.height })
              }
              onPress={() => void onPressWorkReturn()}
              style={({ pressed }) => [resumeCard, (pressed || isOpening) && own.pressed]}
            >
              <View style={[circle32, { backgroundColor: theme.WHITE }]}>
                <Icon icon={IconEnum.Laptop} size={4} />
              </View>
              <CustomText
                text={t(
                  isResume ? 'communication.resume_work_today' : 'communcation.back_from_leave',
                )}
                style={[text.textMedium14Gray900, layoutSharedStyles.flex]}
              />
              <CustomText
                text={t(isResume ? 'label.adjust_date' : 'label.back_from_leave')}
                style={[text.textMedium14Gray900, { color: theme.Brand700 }]}
              />
            </Pressable>
          ) : null}
        </View>
      ) : null}
      {isAsked && details?.is_resumption_applied === false ? (
        <WorkLeaveModal
          ref={sheet}
          isResume={isResume}
          dateCreation={leave?.start_date}
          onPress={() => void onPressWorkReturn()}
        />
      ) : null}
    </>
  );
}

const own = StyleSheet.create({ pressed: { opacity: 0.9 } });
