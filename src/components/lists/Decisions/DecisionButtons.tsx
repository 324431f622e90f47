import { View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  /** Replaces both buttons while the request is back with the requester for correction. */
  correctionText?: string;
  isBusy?: boolean;
  /** The buttons are busy because "reject" was pressed. */
  isRejecting?: boolean;
  onApprove: () => void;
  onReject: () => void;
};

const { flex, gap12, mt8, row } = layoutSharedStyles;

/** "Approve" and "reject" below a row that waits for a decision. */
export function DecisionButtons({
  correctionText,
  isBusy = false,
  isRejecting = false,
  onApprove,
  onReject,
}: Props) {
  const { t } = useTranslation();
  const isInCorrection = correctionText !== undefined;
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
            loading={isRejecting}
            disabled={isBusy}
            onPress={onReject}
          />
        )}
        <Button
          variant="secondary"
          iconLeading={isInCorrection ? undefined : IconEnum.Check}
          text={correctionText ?? t('action.approve')}
          loading={isBusy && !isRejecting}
          disabled={isInCorrection || isBusy}
          onPress={onApprove}
          style={flex}
        />
      </View>
    </>
  );
}
