import { View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  /** Stands instead of both while the requester has to correct something. */
  correctionText?: string;
  isBusy?: boolean;
  onApprove: () => void;
  onReject: () => void;
};

const { flex, gap12, mt8, row } = layoutSharedStyles;

/** The foot of a row that waits for a decision. What went back for correction only says so. */
export function DecisionButtons({ correctionText, isBusy = false, onApprove, onReject }: Props) {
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
            disabled={isBusy}
            onPress={onReject}
          />
        )}
        <Button
          variant="secondary"
          iconLeading={isInCorrection ? undefined : IconEnum.Check}
          text={correctionText ?? t('action.approve')}
          loading={isBusy}
          disabled={isInCorrection || isBusy}
          onPress={onApprove}
          style={flex}
        />
      </View>
    </>
  );
}
