import { lifecycle } from '@/platform/lifecycle';
import { jLogger } from '../logging/jLogger';
import { getIsHuawei } from './getIsHuawei';

/** Asks for a review in the store, after something has gone well. */
export async function showReviewPopup(): Promise<void> {
  if (getIsHuawei()) {
    // Its dialog needs the maker's native part, which this client does not carry.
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
