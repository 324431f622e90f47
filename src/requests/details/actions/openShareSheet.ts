import { jLogger } from '@/core/logging/jLogger';
import { share } from '@/platform/share';

/** Ends when the sheet has been closed, whether or not anything was shared. */
export async function openShareSheet(options: Parameters<typeof share.share>[0]): Promise<void> {
  try {
    await share.share(options);
  } catch (failure) {
    jLogger.error(failure, 'Failed to open the share sheet');
    throw failure;
  }
}
