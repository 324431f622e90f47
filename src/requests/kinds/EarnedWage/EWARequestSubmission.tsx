/*
 * Lets an employee enter an amount and an optional reason, see the costs and agree to the terms
 * before sending. useWageRequestForm holds the typed values and does the sending, while the loaded
 * wage details decide whether the fields are open and which amounts are accepted. Sending has two
 * paths, the submit button and the acceptance in the terms, and both call for a ready amount.
 */
import { useState } from 'react';
import { Controller } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { TermsConsent } from '@/components/sheets/WageTerms/TermsConsent';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { useEWARequestDetails } from '@/data/wageAccess/ewaApi';
import { findAmountFault, isWageRequestReady } from '@/data/wageAccess/wageRequestRules';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { NoticeCard } from '../../form/NoticeCard';
import { RequestForm } from '../../form/RequestForm';
import { TextField } from '../../form/TextField';
import { useWageRequestForm } from './useWageRequestForm';
import { WageAmountField } from './WageAmountField';
import { WageCosts } from './WageCosts';

/** Requests earned wages before payday. */
export default function EWARequestSubmission() {
  const { t } = useTranslation();
  const form = useWageRequestForm();
  const { amount, control } = form;
  const query = useEWARequestDetails();
  const currency = useOrganizationCurrency();
  // Kept outside the form values, so it isn't part of the draft. The submit button needs it, but
  // accepting within the terms doesn't, because that acceptance calls submit itself.
  const [isAgreed, setIsAgreed] = useState(false);
  // The empty object stands in until the query has data, so the reads below need no checks of
  // their own.
  const details = query.data ?? {};
  // Only an explicit true opens the form. Until the data arrives the fields are dimmed and not
  // editable, but the notice about ineligibility also requires data, so it doesn't flash up during
  // loading.
  const isOpen = details.is_applicable_for_ewa === true;
  // Gates both paths of sending, whereas the fault only supplies the message under the field.
  const isReady = isWageRequestReady(amount, details);
  // The limit is only checked once it has loaded.
  const fault = query.data ? findAmountFault(amount, query.data) : undefined;
  return (
    <RequestForm
      form={form}
      needs={[query]}
      hasReason={false}
      hasAttachments={false}
      submitText={t('label.continue')}
      isSubmitDisabled={!isReady || !isAgreed}
      notice={
        isOpen ? (
          <TermsConsent
            sentence={t('label.terms_agreement')}
            isGiven={isAgreed}
            onChange={setIsAgreed}
            isAcceptDisabled={!isReady}
            onAccept={form.submit}
          />
        ) : null
      }
    >
      {query.data && !isOpen ? (
        <View style={styles.notice}>
          <NoticeCard
            kind="error"
            description={details.ineligibility_reason || t('not_available')}
          />
        </View>
      ) : null}
      <View style={!isOpen && styles.closed}>
        <FormSection>
          <WageAmountField
            value={amount}
            onChange={form.setAmount}
            fault={fault && t(fault)}
            isOpen={isOpen}
            allowed={currency.formatAmountWithCurrencySymbol(Number(details.allowed_amount) || 0)}
          />
          <Controller
            control={control}
            name="reason"
            render={({ field: { value, onChange } }) => (
              <TextField
                multiline
                editable={isOpen}
                label={`${t('label.add_a_reason')} ${t('label.optional-1')}`}
                placeHolder={t('placeholder.share_any_context_for_your_request')}
                value={value}
                onChangeText={onChange}
              />
            )}
          />
        </FormSection>
        <WageCosts amount={amount} />
      </View>
    </RequestForm>
  );
}

/**
 * Dimming is only visual; the fields are locked separately through isOpen.
 */
const styles = StyleSheet.create({
  notice: { padding: 16, paddingBottom: 8 },
  closed: { opacity: 0.5 },
});
