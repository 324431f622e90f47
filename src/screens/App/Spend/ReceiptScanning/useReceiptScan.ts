import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { isUnsure } from '@/core/http/ApiFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { findScannedClaim } from '@/data/spend/claimReads';
import { type ReceiptUploadBody, useOcrUpload } from '@/data/spend/receiptReading';
import { useExpenseStore } from '@/data/spend/useExpenseStore';
import type { PickedFile } from '@/platform/pickers/contract';
import { sayReceiptDelay } from '../shared/sayReceiptDelay';

/**
 * Uploads the photo of a receipt and opens the claim's form. When the upload fails, the form has to
 * be filled in by hand.
 */
export function useReceiptScan() {
  const navigation = useAppNavigation();
  const scope = useExpenseStore((state) => state.approvalScope);
  const [isTaking, setIsTaking] = useState(false);
  // A ref, because a second press may come before the first one has been rendered.
  const isRunning = useRef(false);

  const openForm = (imageUri: ReceiptUploadBody, claim_id?: number) => {
    if (!navigation.isFocused()) return;
    const title = 'spend.action.create_expense_claim';
    navigation.replace('ExpenseClaimsFormScreen', { title, scope, imageUri, claim_id });
    if (!claim_id) sayReceiptDelay();
  };
  const { mutate } = useOcrUpload();

  async function upload({ data: content, name, type: content_type }: PickedFile) {
    // Cameras give all photos the same name, or none. With a unique name, the claim can be found
    // when no response arrives.
    const mark = `${Date.now()}_${Math.floor(Math.random() * 1000)}`;
    const filename = content_type === 'image/jpeg' ? `${mark}.jpg` : `${mark}_${name}`;
    const body = { attachment: { content, filename, content_type } };
    await mutate(body, {
      onSuccess: ({ data }) => openForm(body, data?.expense_claim_ocr?.expense_claim?.id),
      onError: async (failure) => {
        const find = isUnsure(failure) ? findScannedClaim(filename) : undefined;
        // If that fails too, the form looks again before it creates another claim.
        const claim = await find?.catch(() => undefined);
        if (claim || navigation.isFocused()) openForm(body, claim?.id);
        else toastFailure(failure);
      },
    });
  }

  /** Ignores presses until the current photo has been processed. */
  async function scan(take: () => Promise<PickedFile | undefined>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsTaking(true);
    try {
      const photo = await take();
      if (photo) await upload(photo);
    } catch (failure) {
      jLogger.warn(failure, 'Error taking photo');
      toastFailure();
    }
    isRunning.current = false;
    setIsTaking(false);
  }

  return { scan, isTaking };
}
