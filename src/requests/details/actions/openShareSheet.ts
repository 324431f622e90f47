import { jLogger } from '@/core/logging/jLogger';
import { share } from '@/platform/share';

/** Resolves when the sheet has been closed, even if nothing was shared. */
export async function openShareSheet(options: Parameters<typeof share.share>[0]): Promise<void> {
  try {
    await share.share(options);
  } catch (failure) {
    jLogger.error(failure, 'Failed to open the share sheet');
    throw failure;
  }
}
