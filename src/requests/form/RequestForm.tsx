import { type ComponentRef, type ReactNode, useRef } from 'react';
import { type Control, Controller } from 'react-hook-form';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/fields/FormScroll/FormScroll';
import type { FormPageControl } from '@/components/fields/FormScroll/formPage';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useReloadFailure } from '@/components/messages/useReloadFailure';
import { getPath } from '@/core/telemetry/getPath';
import { getScreen } from '@/core/telemetry/getScreen';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { usePageView } from '@/data/session/usePageView';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { RequestCorrectionBanner } from '../workflow/RequestCorrectionBanner';
import { AwaitedSections } from './AwaitedSections';
import { FormSection } from './FormSection';
import { ReasonInputComponent } from './ReasonInputComponent/ReasonInputComponent';
import { RequestAttachments } from './RequestAttachments';
import type { FormPage, SharedValues } from './RequestFormSettings';
import { SubmitBar, type SubmitBarProps } from './SubmitBar';

/** The part of a query's result that the form uses. */
type Needed = {
  isLoading: boolean;
  isLoadingError: boolean;
  isFetching: boolean;
  error: unknown;
  refetch: () => unknown;
};

type Props = Omit<SubmitBarProps, 'control' | 'isBusy' | 'onSubmit'> & {
  /** The result of `useRequestForm`. */
  form: {
    /** `unknown`, since the values differ for each kind; the frame uses only `SharedValues`. */
    control: unknown;
    page?: FormPage;
    scroll?: FormPageControl;
    /** The employee in the page view. */
    employeeId?: number;
    request?: RequestDetails;
    progress: 'open' | 'sending' | 'filed';
    submit: () => Promise<void>;
  };
  /** Sections of the kind that don't depend on `needs` or `isAwaited` and are shown at once. */
  head?: ReactNode;
  /** The kind's own fields, in sections. */
  children: ReactNode;
  /** Queries without whose data the form can't be filled in. */
  needs?: readonly Needed[];
  /**
   * Other queries whose data the form shows. If a refetch fails, the old data stays, with a
   * message.
   */
  reads?: readonly Omit<Needed, 'isLoading' | 'refetch'>[];
  /** Something other than `needs` is loading that decides which fields the form has. */
  isAwaited?: boolean;
  hasReason?: boolean;
  hasAttachments?: boolean;
  /** Takes one file at most. */
  isAttachmentSingle?: boolean;
  /** Reason and attachments can't be edited. */
  isReadOnly?: boolean;
  /** The kind is sending a write of its own, apart from `form.submit`. */
  isBusy?: boolean;
  /**
   * Something is loading that decides the next step: buttons are blocked, but typing isn't
   * interrupted.
   */
  isReading?: boolean;
  /** Called in place of `form.submit`. */
  onSubmit?: () => void;
};

/** The frame that the forms of all kinds share. */
export function RequestForm({
  form,
  head,
  children,
  needs = [],
  reads = [],
  isAwaited = false,
  hasReason = true,
  hasAttachments = true,
  isAttachmentSingle,
  isReadOnly = false,
  isBusy = false,
  isReading = false,
  onSubmit,
  ...bar
}: Props) {
  const { theme } = useAppContext();
  const { request, progress, submit } = form;
  const control = form.control as Control<SharedValues>;
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const hasPicked = useRef(false);
  const missing = needs.find(({ isLoadingError }) => isLoadingError);
  // What is being refetched still has its old error.
  const outdated = [...needs, ...reads].find(
    (read) => read.error && !read.isLoadingError && !read.isFetching,
  );
  useReloadFailure(outdated?.error, outdated !== undefined);
  const isSending = isBusy || progress === 'sending';
  const isCovered = isSending || isReading;
  const isUnknown = isAwaited || needs.some(({ isLoading }) => isLoading);
  return (
    <View style={[styles.form, { backgroundColor: theme.BACKGROUND }]}>
      {form.page ? <PageView page={form.page} employeeId={form.employeeId} /> : null}
      {missing ? (
        <LoadFailure
          error={missing.error}
          onRetry={() => {
            for (const need of needs) if (need.isLoadingError) void need.refetch();
          }}
        />
      ) : (
        <>
          <View style={styles.page}>
            <FormScroll
              page={form.scroll}
              ref={page}
              bounces={false}
              onContentSizeChange={() => {
                // Not animated: when the focus returns from the file picker, it would interrupt the
                // animation.
                if (hasPicked.current) page.current?.scrollToEnd({ animated: false });
                hasPicked.current = false;
              }}
              contentContainerStyle={styles.sections}
            >
              {request ? <RequestCorrectionBanner request={request} style={styles.banner} /> : null}
              {head}
              <View style={styles.rest}>
                {children}
                {hasReason || hasAttachments ? (
                  <FormSection>
                    {hasReason ? (
                      <Reason
                        control={control}
                        isRequired={bar.isReasonRequired}
                        isReadOnly={isReadOnly}
                      />
                    ) : null}
                    {hasAttachments ? (
                      <RequestAttachments
                        control={control}
                        isReadOnly={isReadOnly}
                        isSingle={isAttachmentSingle}
                        isRequired={bar.isAttachmentRequired}
                        // The attachments are at the end of the form, often below the edge of the
                        // screen.
                        onPick={() => {
                          hasPicked.current = true;
                        }}
                      />
                    ) : null}
                  </FormSection>
                ) : null}
                {isUnknown ? <AwaitedSections /> : null}
              </View>
            </FormScroll>
          </View>
          <SubmitBar
            {...bar}
            control={control}
            isBusy={isCovered || isUnknown || progress === 'filed'}
            onSubmit={() => (onSubmit ? onSubmit() : void submit())}
          />
        </>
      )}
      <LoadingModal loading={isCovered} allowsTyping={!isSending} />
    </View>
  );
}

function PageView({ page, employeeId }: { page: FormPage; employeeId: number | undefined }) {
  usePageView(getScreen[page], getPath[page], employeeId);
  return null;
}

type FieldProps = { control: Control<SharedValues>; isReadOnly: boolean; isRequired?: boolean };

const Reason = ({ control, isRequired, isReadOnly }: FieldProps) => (
  <Controller
    control={control}
    name="reason"
    render={({ field: { value, onChange } }) => (
      <ReasonInputComponent
        value={value}
        onChangeText={onChange}
        isRequired={isRequired}
        editable={!isReadOnly}
      />
    )}
  />
);

const styles = StyleSheet.create({
  form: { flex: 1 },
  page: { flex: 1 },
  sections: { flexGrow: 1, gap: 8 },
  rest: { flexGrow: 1, gap: 8 },
  banner: { margin: 16, marginBottom: 8 },
});
