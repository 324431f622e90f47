/*
 * Opens the claim form in one of three ways: empty, with a stored claim, or for a scanned receipt.
 * A stored claim is shown through `LoadedPart`, while the other two show the form at once with
 * whatever data the query has. A scan also stores a flag under the claim's id, which the form can
 * ask for until a save removes it. For a stored claim that has loaded, the top bar gets a menu for
 * deleting it, which afterwards closes the screens of that claim.
 */
import { useEffect } from 'react';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { LoadedPart } from '@/components/messages/LoadedPart/LoadedPart';
import { toastFailure } from '@/components/messages/toastFailure';
import { ConfirmSheet } from '@/components/sheets/ConfirmSheet/ConfirmSheet';
import { MenuSheet } from '@/components/sheets/MenuSheet/MenuSheet';
import { useSheets } from '@/components/sheets/useSheets';
import { closeScreens } from '@/core/navigation/closeScreens';
import type { ExpenseClaimFormParams } from '@/core/navigation/RouteParams';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormExit } from '@/core/navigation/useFormExit';
import { endStay } from '@/core/query/useStay';
import { keepDraft, recallDraft } from '@/core/session/drafts';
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

/** Name of a flag that is stored from the scan of a receipt until its claim is saved. */
const nameScan = (claimId: SpendId | undefined) => `unsaved scan ${claimId}`;

function ClaimScreen({ params }: { params: ExpenseClaimFormParams }) {
  const { tText } = useTranslation();
  const navigation = useAppNavigation();
  const { claim_id, imageUri, title = 'spend.action.create_expense_claim' } = params;
  // The id and the image together make a scan. Claim 12 with an image is scanned and not an edit,
  // claim 12 without one is an edit, and without an id it is neither, even if there is an image.
  const isScanned = Boolean(claim_id && imageUri);
  const { isReading, ...query } = useReceiptReading(claim_id, {
    isAwaited: isScanned,
    // The focus is checked when the delay is reported, not when the screen renders, so the message
    // doesn't appear while another screen is in front.
    onDelay: () => navigation.isFocused() && sayReceiptDelay(),
  });
  const isEdit = Boolean(claim_id) && !isScanned;
  const scan = nameScan(claim_id);
  // Runs again only when the claim or the kind of opening changes. A later render therefore
  // doesn't bring back the flag that `onSaved` has removed.
  useEffect(() => {
    if (isScanned) keepDraft(scan, true);
  }, [isScanned, scan]);
  // Data cached before this screen was mounted doesn't make the claim known: a fetch must have
  // finished since, without an error. `isLeftForLater` is a function so that the flag is read at
  // the moment of the question, which matters right after a save.
  const show = (shown: ExpenseClaimRecord | null | undefined) => (
    <ClaimForm
      params={params}
      claim={shown}
      isReading={isReading}
      isKnown={query.isFetchedAfterMount && !query.isError}
      // For a scanned receipt, the form says that it can be finished later. Once the claim is saved,
      // leaving the form discards the changes, as for any other claim.
      isLeftForLater={() => isReading || recallDraft(scan) === true}
      onSaved={() => keepDraft(scan, undefined)}
    />
  );
  return (
    <ScreenLayout
      topBarLabel={tText(title)}
      topBarChildren={isEdit && claim_id && query.data ? <ClaimMenu claimId={claim_id} /> : null}
    >
      {isEdit ? <LoadedPart query={query}>{show}</LoadedPart> : show(query.data)}
    </ScreenLayout>
  );
}

/**
 * Both routes carry the id of the claim in `claim_id`, by which the screens to close are found
 * after a deletion.
 */
const CLAIM_SCREENS = ['ExpenseClaimsFormScreen', 'ExpenseClaimDetails'] as const;

/**
 * The menu leads to a confirmation, and only its button starts the deletion. Both sheets share one
 * `useSheets` state, in which they are told apart by name.
 */
function ClaimMenu({ claimId }: { claimId: SpendId }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const leave = useFormExit(false);
  const sheets = useSheets<'menu' | 'deletion'>();
  // A failure only shows a toast. Nothing here closes the confirmation then, so the deletion can
  // be tried again from it.
  const { mutate, isBusy } = useDeleteExpenseClaim(claimId, {
    onSuccess: (answer) => {
      sayDone(answer);
      sheets.close();
      // The sheets are closed before this, because this menu belongs to a screen that is about to
      // go. The navigation is handed to `leave` as a callback instead of being run directly, and
      // the stay ends after the screens are closed.
      leave(() => {
        closeScreens(navigation, { names: CLAIM_SCREENS, param: 'claim_id', id: claimId });
        endStay();
      });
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
