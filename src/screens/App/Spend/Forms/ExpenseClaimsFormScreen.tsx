import { useRef } from 'react';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { LoadedPart } from '@/components/messages/LoadedPart/LoadedPart';
import { toastFailure } from '@/components/messages/toastFailure';
import { ConfirmSheet } from '@/components/sheets/ConfirmSheet/ConfirmSheet';
import { MenuSheet } from '@/components/sheets/MenuSheet/MenuSheet';
import { useSheets } from '@/components/sheets/useSheets';
import type { ExpenseClaimFormParams } from '@/core/navigation/RouteParams';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useDeleteExpenseClaim } from '@/data/spend/claimWrites';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { useReceiptReading } from '@/data/spend/useReceiptReading';
import type { SpendId } from '@/data/spend/useSpendWrite';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { sayDone } from '../shared/sayDone';
import { sayReceiptDelay } from '../shared/sayReceiptDelay';
import { ClaimForm } from './ClaimForm';

/** The form for an expense claim: a new one, an existing one, or one from a scanned receipt. */
export default function ExpenseClaimsFormScreen({
  route: { params = {} },
}: ScreenProps<'ExpenseClaimsFormScreen'>) {
  // The key resets the values when this screen opens another claim.
  return <ClaimScreen key={params.claim_id} params={params} />;
}

function ClaimScreen({ params }: { params: ExpenseClaimFormParams }) {
  const { tText } = useTranslation();
  const { claim_id, imageUri, title = 'spend.action.create_expense_claim' } = params;
  const isScanned = Boolean(claim_id && imageUri);
  const { isReading, ...query } = useReceiptReading(claim_id, {
    isAwaited: isScanned,
    onDelay: sayReceiptDelay,
  });
  const isEdit = Boolean(claim_id) && !isScanned;
  const isOver = useRef(false);
  const end = () => {
    isOver.current = true;
  };
  const show = (claim: ExpenseClaimRecord | null | undefined) => (
    <ClaimForm
      params={params}
      claim={claim}
      isReading={isReading}
      // For a scanned receipt, the form says that it can be finished later.
      isLeftForLater={() => !isOver.current && (isScanned || Boolean(claim?.ocr_status))}
      onSaved={end}
    />
  );
  return (
    <ScreenLayout
      topBarLabel={tText(title)}
      topBarChildren={
        isEdit && claim_id && query.data ? <ClaimMenu claimId={claim_id} onDeleted={end} /> : null
      }
    >
      {isEdit ? <LoadedPart query={query}>{show}</LoadedPart> : show(query.data)}
    </ScreenLayout>
  );
}

function ClaimMenu({ claimId, onDeleted }: { claimId: SpendId; onDeleted: () => void }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const sheets = useSheets<'menu' | 'deletion'>();
  const { mutate, isBusy } = useDeleteExpenseClaim(claimId, {
    onSuccess: (answer) => {
      sayDone(answer);
      sheets.close();
      onDeleted();
      if (navigation.isFocused()) navigation.goBack();
    },
    onError: toastFailure,
  });
  return (
    <>
      <TopBarButton
        icon={IconEnum.EllipsisVertical}
        accessibilityLabel={t('spend.label.manage')}
        disabled={isBusy}
        onPress={() => sheets.open('menu')}
      />
      <MenuSheet
        {...sheets.getProps('menu')}
        title={t('spend.label.manage')}
        options={[
          {
            icon: IconEnum.TrashCan,
            label: t('spend.label.delete'),
            isDangerous: true,
            onPress: () => sheets.open('deletion'),
          },
        ]}
      />
      <ConfirmSheet
        {...sheets.getProps('deletion')}
        title={t('spend.communication.confirmation.delete_expense_claim_draft')}
        text={t('spend.description.delete_expense_draft')}
        cancelText={t('spend.action.cancel')}
        confirm={{ text: t('spend.action.delete'), appearance: 'danger', onPress: () => mutate() }}
        isBusy={isBusy}
      />
    </>
  );
}
