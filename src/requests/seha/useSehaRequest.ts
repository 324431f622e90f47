/*
 * Takes the open request from its context, fills it up from the outer details, parses it and hands
 * it on if the section is to be shown.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { SehaLeaveRequest } from '@/data/requests/seha/SehaLeaveRequest';
import {
  parseSehaShowRequest,
  type SehaShowRequest,
  withOuterSehaFallback,
} from '@/data/requests/seha/sehaRequestParsers';
import { useShowSehaFeatures } from '@/data/requests/seha/useSehaOrganization';
import { useOpenRequest } from '../details/OpenRequestContext';
import { shouldShowSehaVerificationSection } from './sehaViewModelBuilders';

/**
 * The open request for the section on Seha's check; undefined if the user doesn't see that section.
 */
export function useSehaRequest(): SehaShowRequest | undefined {
  const { details, isFromTeamList } = useOpenRequest();
  const showSehaFeatures = useShowSehaFeatures();
  // Visibility is judged on the parsed request, the same object that the caller receives.
  const request = parseSehaShowRequest(
    withOuterSehaFallback(getRequestSource<SehaLeaveRequest>(details), details as SehaLeaveRequest),
  );
  // `isFromTeamList` fills the parameter `isHrList`, so a request opened from elsewhere gives
  // undefined.
  return shouldShowSehaVerificationSection(request, showSehaFeatures, isFromTeamList)
    ? request
    : undefined;
}
