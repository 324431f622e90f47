/*
 * Draws the separator and the buttons below a request that waits for approval. Normally these are
 * reject and approve, which call back to the owner of the row; nothing is decided here. For a
 * request sent back for correction the reject button goes, and the other turns into a disabled
 * label with the translated status.
 */
import { View } from 'react-native';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  item: RequestApprovalItem;
  /**
   * Blocks both buttons, so that no second decision can be made while one is under way; the
   * approve button also shows the loading state.
   */
  isBusy: boolean;
  onApprove: () => void;
  onReject: () => void;
};

const { flex, gap12, mt8, row } = layoutSharedStyles;

/** The foot of a row that waits for a decision. What went back for correction only says so. */
export function DecisionButtons({ item: { request }, isBusy, onApprove, onReject }: Props) {
  const { t } = useTranslation();
  // Compared in lower case, so 'PENDING_FOR_CORRECTION' matches as well. Without a request or a
  // status the result is false, and both decisions are offered.
  const isInCorrection = request?.status?.toLowerCase() === 'pending_for_correction';
  return (
    <>
      <Separator style={mt8} />
      <View style={[row, gap12, mt8]}>
        {isInCorrection ? null : (
          <Button
            variant="secondary"
            appearance="danger"
            iconLeading={IconEnum.Xmark}
            accessibilityLabel={t('label.reject_task')}
            disabled={isBusy}
            onPress={onReject}
          />
        )}
        <Button
          variant="secondary"
          iconLeading={isInCorrection ? undefined : IconEnum.Check}
          text={isInCorrection ? (request?.status_i18n ?? '') : t('action.approve')}
          loading={isBusy}
          disabled={isInCorrection || isBusy}
          onPress={onApprove}
          style={flex}
        />
      </View>
    </>
  );
}
