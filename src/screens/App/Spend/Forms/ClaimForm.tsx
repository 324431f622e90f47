import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useController, useForm, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useIsReadingFile } from '@/components/fields/Attachments/filesBeingRead';
import { FormScroll } from '@/components/fields/FormScroll/FormScroll';
import {
  BottomStickyBlurView,
  STICKY_ROOM,
} from '@/components/frames/BottomStickyBlurView/BottomStickyBlurView';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import type { ExpenseClaimFormParams } from '@/core/navigation/RouteParams';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormDraft, useKeptForm } from '@/core/navigation/useFormDraft';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { isClaimEditable } from '@/data/spend/spendRules';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { ClaimNotices } from './ClaimNotices';
import {
  type ClaimValues,
  getClaimValues,
  getMoney,
  MONEY_FIELDS,
  type MoneyValues,
  withPreview,
} from './ClaimValues';
import { getConversion } from './currencyConversion';
import { ExpenseComplianceReasonSheet } from './ExpenseComplianceReasonSheet';
import { ExpenseUploadAttatchment } from './ExpenseUploadAttatchment';
import { FormIconInput } from './FormIconInput';
import { findClaimFaults, isConversionRefused } from './findClaimFaults';
import { PurchaseFields } from './PurchaseFields';
import { ReportField } from './ReportField';
import { toResolver } from './toResolver';
import { useClaimSubmission } from './useClaimSubmission';
import { useMoney } from './useMoney';

type Props = {
  params: ExpenseClaimFormParams;
  /** The claim as the service has stored it so far. */
  claim: ExpenseClaimRecord | null | undefined;
  /** The receipt is being read, so more data will follow. */
  isReading: boolean;
  /** The claim has been loaded since the form was opened. */
  isKnown: boolean;
  /** Whether unsaved changes are kept for the next opening of the form. */
  isLeftForLater: () => boolean;
  onSaved: () => void;
};

/** The form for a new or existing claim. */
export function ClaimForm({ params, claim, isReading, isKnown, isLeftForLater, onSaved }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isReadingFile = useIsReadingFile();
  const { claim_id, imageUri, report_id, scope = ExpenseScope.MYSELF } = params;
  const isEdit = Boolean(claim_id) && !imageUri;
  const { money, isHomeKnown, ...sources } = useMoney(claim);
  const sendEvent = useSpendEvent('ExpenseClaimsFormScreen');
  const name = claim_id ? `claim ${claim_id}` : `claim in ${report_id}`;
  const [ownMoney, setOwnMoney] = useState<MoneyValues>();
  const start = { ...getClaimValues(claim, params, money), ...ownMoney };
  const { control, getValues, handleSubmit, trigger } = useForm<ClaimValues>({
    mode: 'onTouched',
    values: withPreview(useFormDraft(name, start)),
    // Data that arrives later only fills fields that the person hasn't changed.
    resetOptions: { keepDirtyValues: true },
    resolver: toResolver((values) => findClaimFaults(values, money)),
  });
  useKeptForm({ name, start, getValues, together: MONEY_FIELDS, isLeftForLater });
  const { dirtyFields, isValid } = useFormState({ control });
  // Once one of these fields was changed, data from the receipt must not replace any of them.
  const isMoneyEntered = MONEY_FIELDS.some((field) => dirtyFields[field]);
  if (!ownMoney && isHomeKnown && isMoneyEntered) setOwnMoney(getMoney(start));
  const [currency, amount, convertedAmount, adjustmentReason, isReasonEntered] = useWatch({
    control,
    name: ['currency', 'amount', 'convertedAmount', 'adjustmentReason', 'isReasonEntered'],
  });
  // Calculated here and not with `compute`, which doesn't run again when the rates arrive.
  const conversion = { currency, amount, convertedAmount, adjustmentReason, isReasonEntered };
  const isRefused = isConversionRefused(conversion, money);
  const isRateAwaited = getConversion(conversion, money)?.isAwaited === true;
  const { field: receipt } = useController({ control, name: 'receipt' });
  const [isReadingPdf, setIsReadingPdf] = useState(false);
  const { submit, isBusy, sheet } = useClaimSubmission(params, money, { draft: name, onSaved });

  const isInFront = useIsFocused();
  const isClosed =
    isInFront && isKnown && isEdit && claim?.expense_report && !isClaimEditable(claim);
  const showClosed = useEffectEvent(() => {
    // What was entered stays, although it can't be saved now.
    if (!claim_id || Object.keys(dirtyFields).length > 0) return;
    navigation.replace('ExpenseClaimDetails', { claim_id, scope });
  });
  useEffect(() => {
    // The report may have been sent for review since, also while it was opened from this form.
    if (isClosed) showClosed();
  }, [isClosed]);

  const sayWhatLacks = useEffectEvent(() => void trigger());
  const hasRates = Object.keys(money.rates).length > 0;
  useEffect(() => {
    // With the rates, a purchase in another currency may have become complete.
    const isDue = isEdit && !isReading;
    if (isDue && claim && (hasRates || claim.valid?.value !== true)) sayWhatLacks();
  }, [isEdit, isReading, claim, hasRates]);

  const checkAmount = useEffectEvent(() => getValues('amount') && void trigger('amount'));
  useEffect(() => {
    // Another currency may have fewer decimals.
    if (currency) checkAmount();
  }, [currency]);

  let action = t(report_id ? 'spend.action.add_to_report' : 'spend.action.create_expense_claim');
  if (isEdit) action = t('spend.label.save_changes');

  return (
    <View style={layoutSharedStyles.flex}>
      <FormScroll scrollEnabled={!isReadingPdf} contentContainerStyle={styles.fields}>
        {isEdit && claim ? <ClaimNotices claim={claim} /> : null}
        <ExpenseUploadAttatchment
          receipt={receipt.value}
          isOCRLoading={isReading}
          onPdfTouchStart={() => setIsReadingPdf(true)}
          onPdfTouchEnd={() => setIsReadingPdf(false)}
          onChange={(picked) => {
            if (picked) sendEvent('expense_claim_image_attach_app');
            receipt.onChange(picked);
          }}
        />
        <PurchaseFields control={control} money={money} sources={sources} />
        <ReportField control={control} claim={claim} scope={scope} />
        <FormIconInput
          control={control}
          name="description"
          multiline
          label={`${t('spend.label.reason_for_purchase')} ${t('spend.label.optional-1')}`}
          placeholder={t('spend.placeholder.purchase_details')}
        />
      </FormScroll>
      <BottomStickyBlurView>
        <Button
          text={action}
          disabled={isBusy || isReadingFile || isRateAwaited || isRefused || (isEdit && !isValid)}
          onPress={() => void handleSubmit(submit)()}
        />
      </BottomStickyBlurView>
      <ExpenseComplianceReasonSheet {...sheet} />
      <LoadingModal loading={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 24, padding: layoutPadding, paddingBottom: STICKY_ROOM },
});
