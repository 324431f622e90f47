import type { ComponentType } from 'react';
import type { getPath } from '@/core/telemetry/getPath';
import type { getScreen } from '@/core/telemetry/getScreen';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import type { RequestDetailsProperty } from './properties/RequestDetailsProperty';

/** Who looks at the request, and from where. */
export type RequestViewer = {
  t: Translate;
  /** Opened from a list of a team's requests. */
  isFromTeamList: boolean;
  /** Loads the request anew. */
  refresh: () => Promise<unknown>;
};

/** All that one kind of request adds to the details screen. */
export type RequestDetailsView = {
  /** Under this name page views report the details. */
  page: keyof typeof getScreen & keyof typeof getPath;
  /** The main facts, below the person who asks. */
  getSummary: (details: RequestDetails, viewer: RequestViewer) => RequestDetailsProperty[];
  /** What follows the summary. */
  Sections?: ComponentType<{ details: RequestDetails; viewer: RequestViewer }>;
};
