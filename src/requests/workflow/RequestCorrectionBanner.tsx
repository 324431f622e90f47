import type { StyleProp, ViewStyle } from 'react-native';
import { WarningBanner } from '@/components/messages/WarningBanner/WarningBanner';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  /** The request's corrections, the newest last. */
  requestData: readonly { reason?: string }[];
  style?: StyleProp<ViewStyle>;
};

/** Shows the reason for which the request was last returned for correction. */
export function RequestCorrectionBanner({ requestData, style }: Props) {
  const { t } = useTranslation();
  const newest = requestData.at(-1);
  if (!newest) return null;
  return (
    <WarningBanner title={t('returned_for_correction_reason')} text={newest.reason} style={style} />
  );
}
