import { lifecycle } from '@/platform/lifecycle';
import { jLogger } from '../logging/jLogger';
import { getIsHuawei } from './getIsHuawei';

/** Asks for a review in the app store. Called after something has succeeded. */
export async function showReviewPopup(): Promise<void> {
  if (getIsHuawei()) {
    // The review dialog of AppGallery needs a native library of Huawei, which this client doesn't
    // contain.
    jLogger.warn(new Error('AppGallery is not available'), 'InApp Huawei review error');
    return;
  }
  try {
    const wasAsked = await lifecycle.requestStoreReview();
    jLogger.debug('InAppReview  has launched successfully', wasAsked);
  } catch (failure) {
    jLogger.warn(failure, 'InApp review error');
  }
}
