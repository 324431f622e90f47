import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { FIVE_MINUTES } from '@/core/query/freshness';
import { useApplicableRequestTypesQuery } from '@/data/requests/requestQueries';
import { Button } from '@/design-system/Button/Button';
import { useTranslation } from '@/i18n/useTranslation';

/** The way to the next leave, for who may file one. */
export function RequestLeaveFooter({ userId }: { userId: number }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { data } = useApplicableRequestTypesQuery(userId, { staleTime: FIVE_MINUTES });
  if (!data?.data?.request_types?.some(({ type }) => type === 'LeaveRequest')) return null;
  return (
    <SafeAreaKeyboardFooter>
      <Button
        variant="secondary"
        text={t('request_leave')}
        onPress={() =>
          navigation.navigate('RequestSubmissionScreen', { request_type: 'leave', user_id: userId })
        }
      />
    </SafeAreaKeyboardFooter>
  );
}
