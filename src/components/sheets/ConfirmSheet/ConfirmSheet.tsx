import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { SheetFooter, TitledSheet } from '../TitledSheet/TitledSheet';

type Props = {
  isVisible: boolean;
  title: string;
  /** Before the title, for a warning. */
  icon?: string;
  text: string;
  /** Goes ahead; the caller closes the sheet. Without it there is only the way back. */
  confirm?: Pick<ButtonProps, 'text' | 'appearance' | 'onPress'>;
  /** The way back is what most people should take: it stands first. */
  isBackFirst?: boolean;
  cancelText: string;
  isBusy?: boolean;
  onClose: () => void;
};

/** Asks once more before something is done, or says why it can't be. */
export const ConfirmSheet = ({
  text,
  confirm,
  isBackFirst = !confirm,
  cancelText,
  isBusy = false,
  ...sheet
}: Props) => (
  <TitledSheet {...sheet}>
    <Typography appearance="secondary" style={styles.text}>
      {text}
    </Typography>
    <SheetFooter>
      {isBackFirst ? <Button text={cancelText} onPress={sheet.onClose} /> : null}
      {confirm ? (
        <Button
          {...confirm}
          variant={isBackFirst ? 'secondary' : 'primary'}
          loading={isBusy}
          disabled={isBusy}
        />
      ) : null}
      {isBackFirst ? null : (
        <Button variant="secondary" text={cancelText} onPress={sheet.onClose} />
      )}
    </SheetFooter>
  </TitledSheet>
);

const styles = StyleSheet.create({
  text: { paddingHorizontal: layoutPadding, paddingBottom: 8 },
});
