/*
 * Collects a written reason and hands it, together with the request details, to the decision that
 * the current flow stands for. The route sets the starting flow, and the checkbox can then switch
 * between rejection and correction, which changes the title, the submit button and the obstacle
 * check along with it. A submit runs in a fixed order: validate the form, read the record again,
 * look for an obstacle, then decide. The screen closes after a successful decision, or earlier
 * when `useReasonedRequest` reports that the record was decided or changed.
 */
import { useRef } from 'react';
import { Controller, useForm, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';
import { FooterButtons } from '@/components/frames/KeyboardFooter/FooterButtons';
import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { RefreshControl } from '@/components/lists/RefreshControl/RefreshControl';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { RootErrorMessage } from '@/components/messages/RootErrorMessage/RootErrorMessage';
import { takeUnsaid } from '@/core/http/ApiFailure';
import { jLogger } from '@/core/logging/jLogger';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormDraft, useKeptForm } from '@/core/navigation/useFormDraft';
import { useFormExit } from '@/core/navigation/useFormExit';
import { whenInFront } from '@/core/navigation/whenInFront';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';
import { Button } from '@/design-system/Button/Button';
import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import { Field } from '@/design-system/Field/Field';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { findObstacle, REASON_FLOW_TEXTS } from '@/requests/details/actions/ReasonFlow';
import { useReasonedDecision } from '@/requests/details/actions/useReasonedDecision';
import { getErrorMessage } from '@/utils/errorMessages';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { ReasonField, type ReasonForm } from './ReasonField';
import { useReasonedRequest } from './useReasonedRequest';

/** Asks for the reason why a request is rejected, returned for correction or cancelled. */
export default function RequestRejectScreen({ route }: ScreenProps<'RequestRejectScreen'>) {
  // The default stays local: `useReasonedRequest` gets the raw `route.params`, where `flow` may be
  // undefined. That works because it merely compares the flow with 'cancellation'.
  const { requestId, requestType, flow: openedFlow = 'rejection', expenseReportId } = route.params;
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // A report that was sent again is a new request.
  const name = `${openedFlow} of ${requestType} ${expenseReportId ?? requestId}`;
  // Opened with 'correction', the box starts ticked, so the flow derived below is 'correction'
  // from the first render. For the other flows it starts unticked.
  const start: ReasonForm = { reason: '', isCorrection: openedFlow === 'correction' };
  const { control, getValues, handleSubmit, setError } = useForm<ReasonForm>({
    mode: 'onTouched',
    defaultValues: useFormDraft(name, start),
  });
  const isCorrection = useWatch({ control, name: 'isCorrection' });
  // A cancellation ignores the box. Otherwise the box wins over the route: opened as 'correction'
  // and then unticked, the flow becomes 'rejection', and with it the texts below.
  const flow =
    openedFlow === 'cancellation' ? openedFlow : isCorrection ? 'correction' : 'rejection';
  const { title, submitKey, appearance } = REASON_FLOW_TEXTS[flow];

  const isReport = Boolean(expenseReportId);
  // After a change, the reason is kept for the next attempt.
  const isLeftForLater = useRef(false);
  // The callback refers to `leave`, which is declared further down. It must therefore not be
  // called during the render, when that constant has no value yet.
  const { data, isAwaited, refetch, read } = useReasonedRequest(route.params, (standing) => {
    if (standing === 'decided') return leave();
    // Set before the way back starts, so that the getter passed to `useKeptForm` already returns
    // true when the screen closes. A ref is enough, as nothing on the screen depends on it.
    isLeftForLater.current = true;
    whenInFront(navigation, navigation.goBack);
  });
  // `data` is undefined for expense reports, and also when the loaded request is of another type
  // than the route names.
  const { decide, isBusy, isSending } = useReasonedDecision(route.params, data);
  const leave = useFormExit(isSending);
  useKeptForm({ name, start, getValues, isLeftForLater: () => isLeftForLater.current });
  const { canReturnForCorrection } = getRequestUses(data ?? {});
  // Ticking the box turns the flow into 'correction', which passes this test too, so the box stays
  // visible and can be unticked again. Reports and cancellations don't offer it.
  const canReturn = canReturnForCorrection && flow !== 'cancellation' && !isReport;

  const submit = handleSubmit(async ({ reason }) => {
    // Undefined means that the record could not be confirmed as unchanged. Nothing is sent then,
    // and no error is set here, because the callback given to `useReasonedRequest` takes care of
    // leaving.
    const found = await read();
    if (!found) return;
    const { isLoaded, details } = found;
    // A loaded report has no request details to test, so it skips this check. If loading failed,
    // `findObstacle` gets undefined details, for a report as for a request.
    const obstacle = isReport && isLoaded ? undefined : findObstacle(flow, details);
    if (obstacle) return setError('root', { message: t(obstacle) });
    // `flow` comes from the render in which the button was pressed. Ticking the box while `read`
    // is still running doesn't alter this submission.
    decide(flow, reason, details, {
      onSuccess: ({ message }) => {
        leave();
        // A cancellation request has to be approved first, so the request looks unchanged until
        // then. The message confirms that the cancellation request was sent.
        if (flow !== 'cancellation') return;
        Toast.success({
          description: message || t('mobile.request_change.submitted-header'),
        });
      },
      onError: (failure) => {
        jLogger.error(failure, 'Error occurred on request rejection');
        // The failure is logged in either case, but the form shows a message just for those that
        // `takeUnsaid` lets through.
        if (!takeUnsaid(failure)) return;
        const message = getErrorMessage(failure) || t('something_went_wrong_try_again');
        setError('root', { message });
      },
    });
  });

  // Submitting is blocked while the record is awaited or a decision is under way. Cancel is
  // blocked during sending alone, so people can go back while the record still loads.
  return (
    <ScreenLayout topBarLabel={title(keepLeftToRight(`#${requestId}`), t)}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        {...keyboard.closedByDrag}
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl onRefresh={refetch} />}
        contentContainerStyle={styles.content}
      >
        <ReasonField control={control} />
        {canReturn ? (
          <Controller
            control={control}
            name="isCorrection"
            render={({ field: { value, onChange } }) => (
              <Field
                label={t('return_for_correction')}
                description={t('return_for_correction_subtitle')}
                onLabelPress={() => onChange(!value)}
              >
                <Checkbox checked={value} onChange={onChange} />
              </Field>
            )}
          />
        ) : null}
      </ScrollView>
      <SafeAreaKeyboardFooter containerStyle={styles.footer}>
        <RootErrorMessage control={control} />
        <FooterButtons>
          <Button
            text={t(submitKey)}
            appearance={appearance}
            loading={isBusy || isAwaited}
            disabled={isBusy || isAwaited}
            onPress={() => void submit()}
          />
          <Button
            variant="secondary"
            text={t('action.cancel')}
            disabled={isSending}
            onPress={navigation.goBack}
          />
        </FooterButtons>
      </SafeAreaKeyboardFooter>
      <LoadingModal loading={isSending} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: layoutPadding, gap: 24 },
  footer: { gap: 12 },
});
