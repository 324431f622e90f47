/*
 * Surrounds a kind's own fields with what all kinds share: the correction banner, the reason, the
 * attachments, the submit button and the loading cover. It holds no state itself. The shared
 * answers are read and written through `form.control`, and the button calls the form's `submit`
 * unless the caller gives `onSubmit`.
 */
import type { ReactNode } from 'react';
import { type Control, Controller, useController } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getPath } from '@/core/telemetry/getPath';
import { getScreen } from '@/core/telemetry/getScreen';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { usePageView } from '@/data/session/usePageView';
import { Button } from '@/design-system/Button/Button';
import { Field } from '@/design-system/Field/Field';
import { Input } from '@/design-system/Input/Input';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { UploadAttachment } from '../Attachments/UploadAttachment';
import { SafeAreaKeyboardFooter } from '../KeyboardFooter/SafeAreaKeyboardFooter';
import { LoadingModal } from '../LoadingModal/LoadingModal';
import { RequestCorrectionBanner } from '../RequestCorrectionBanner/RequestCorrectionBanner';
import type { FormPage, SharedValues } from './RequestFormSettings';

type Props = {
  /** What `useRequestForm` answers. */
  form: {
    /** The kind's own values are no matter of the frame. */
    control: unknown;
    /**
     * Without a page no page view is recorded.
     */
    page?: FormPage;
    request?: RequestDetails;
    isBusy: boolean;
    submit: () => Promise<void>;
  };
  /** The kind's own fields. */
  children: ReactNode;
  /**
   * Only passed on to the field's label; an empty reason does not disable the button here.
   */
  isReasonRequired?: boolean;
  hasReason?: boolean;
  hasAttachments?: boolean;
  /** Something of the form's own is under way. */
  isBusy?: boolean;
  isSubmitDisabled?: boolean;
  submitText?: string;
  /** Instead of filing the form at once. */
  onSubmit?: () => void;
};

/** What every request's form looks like around its own fields. */
export function RequestForm({
  form,
  children,
  isReasonRequired = false,
  hasReason = true,
  hasAttachments = true,
  isBusy = false,
  isSubmitDisabled = false,
  submitText,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const { request, submit } = form;
  // The cast holds only if the form has `reason`, `kept` and `picked` among its values, under
  // exactly these names.
  const control = form.control as Control<SharedValues>;
  // Corrections of a request in any other status are not shown. An empty list still passes the
  // check below, but the banner then draws nothing.
  const corrections = request?.status === 'pending_for_correction' && request.request_corrections;
  // The footer stands outside the scroll view, so the button stays in sight on long forms.
  // `LoadingModal` comes last and covers both. The caller's `isBusy` brings up that cover but,
  // unlike `form.isBusy`, does not disable the button.
  return (
    <View style={styles.form}>
      {form.page ? <PageView page={form.page} /> : null}
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {corrections ? <RequestCorrectionBanner requestData={corrections} /> : null}
        {children}
        {hasReason ? (
          <Controller
            control={control}
            name="reason"
            render={({ field }) => (
              <Field label={t('label.reason')} required={isReasonRequired}>
                <Input
                  value={field.value}
                  onChangeText={field.onChange}
                  onBlur={field.onBlur}
                  placeholder={t('enterDescription')}
                  multiline
                />
              </Field>
            )}
          />
        ) : null}
        {hasAttachments ? <Attachments control={control} /> : null}
      </ScrollView>
      <SafeAreaKeyboardFooter>
        <Button
          text={submitText ?? t('submit')}
          disabled={isSubmitDisabled || form.isBusy}
          onPress={() => (onSubmit ? onSubmit() : void submit())}
        />
      </SafeAreaKeyboardFooter>
      <LoadingModal loading={form.isBusy || isBusy} />
    </View>
  );
}

/**
 * A component of its own, because a hook can't be called conditionally but a component can be left
 * out.
 */
function PageView({ page }: { page: FormPage }) {
  usePageView(getScreen[page], getPath[page]);
  return null;
}

/**
 * Separate for the same reason: a form with `hasAttachments` false never runs these two
 * controllers.
 */
function Attachments({ control }: { control: Control<SharedValues> }) {
  const { field: kept } = useController({ control, name: 'kept' });
  const { field: picked } = useController({ control, name: 'picked' });
  // Newly picked files and files the request already has are two separate values. Removing the
  // first of two kept files leaves both in `kept`, the first now with `delete: true`. The entry is
  // found by identity, so `UploadAttachment` must hand back the very object it was given.
  return (
    <UploadAttachment
      selectedAttachment={kept.value}
      onChange={picked.onChange}
      onAttachmentDelete={(removed) =>
        kept.onChange(kept.value?.map((one) => (one === removed ? { ...one, delete: true } : one)))
      }
    />
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  content: { flexGrow: 1, padding: layoutPadding, gap: 20 },
});
