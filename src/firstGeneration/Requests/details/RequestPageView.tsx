import { useEffect, useState } from 'react';
import { getPath } from '@/core/telemetry/getPath';
import { getScreen } from '@/core/telemetry/getScreen';
import { usePageView } from '@/data/session/usePageView';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import type { RequestViewProps } from '@/requests/details/RequestViewFrame';

/** Whoever only passes through has not read it. */
const READING_TIME = 1000;

type Props = Required<Pick<RequestViewProps, 'page'>> & Pick<RequestViewProps, 'pageVariant'>;

/** Reports that a request is read; where the kind has variants, a moment later and which one. */
export function RequestPageView({ page, pageVariant }: Props) {
  const { details } = useOpenRequest();
  const hasVariants = pageVariant !== undefined;
  const [isRead, setIsRead] = useState(!hasVariants);
  useEffect(() => {
    const timer = setTimeout(() => setIsRead(true), READING_TIME);
    return () => clearTimeout(timer);
  }, []);
  const variant = hasVariants ? ` - {${pageVariant || 'Internet connection error'}}` : '';
  usePageView(`${getScreen[page]}${variant}`, getPath[page], details.employee?.id, isRead);
  return null;
}
