/*
 * Chooses the buttons below the details: a retry button after a failure, or else those of the
 * reviewer or the requester, depending on `can_take_action`.
 */
import { View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest } from '../OpenRequestContext';
import { RequesterActions } from './RequesterActions';
import { ReviewerActions } from './ReviewerActions';
import { useFooterStyle } from './useFooterStyle';

/** The buttons for everything that the viewer can do with the request. */
export function RequestsV2DetailsInfoFooter() {
  const { t } = useTranslation();
  const footer = useFooterStyle();
  const { details, hasFailed, refetch } = useOpenRequest();
  // Comes before that choice, so after a failure no action on the request is offered, whatever
  // `details` says.
  if (hasFailed) {
    return (
      <View style={footer}>
        <Button variant="secondary" text={t('start.retry')} onPress={() => void refetch()} />
      </View>
    );
  }
  return details.can_take_action ? <ReviewerActions /> : <RequesterActions />;
}
