import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { SheetFooter, TitledSheet } from '../TitledSheet/TitledSheet';

type Props = {
  isVisible: boolean;
  title: string;
  /** Warning icon before the title. */
  icon?: string;
  text: string;
  /**
   * The button that confirms. Its handler has to close the sheet. When absent, the sheet only has a
   * cancel button.
   */
  confirm?: Pick<ButtonProps, 'text' | 'appearance' | 'onPress'>;
  /** Puts the cancel button first, as the main one, where most people should not go ahead. */
  isBackFirst?: boolean;
  cancelText: string;
  isBusy?: boolean;
  onClose: () => void;
};

/** Asks for confirmation before an action, or says why the action isn't possible. */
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
