import { lifecycle } from '@/platform/lifecycle';
import { jLogger } from '../logging/jLogger';

/** Asks for a review in the store, after something has gone well. */
export async function showReviewPopup(): Promise<void> {
  try {
    await lifecycle.requestStoreReview();
  } catch (failure) {
    jLogger.warn(failure, 'Store review failed');
  }
}
