/*
 * Draws the buttons of a sign-in form in one row. The form supplies the text, state and action of
 * the main button, while the back button depends only on the navigator.
 */
import { View } from 'react-native';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { text: string; isBusy: boolean; isDisabled?: boolean; onPress: () => void };

/** The "next" button of a form, beside a "back" button if there is a screen to go back to. */
export function BackAndNext({ text, isBusy, isDisabled = false, onPress }: Props) {
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  // The main button takes the free width, so it fills the row when there is no back button.
  // `isBusy` disables it as well, so callers needn't add that to `isDisabled`; going back stays
  // possible meanwhile.
  return (
    <View style={[layoutSharedStyles.row, layoutSharedStyles.gap8, layoutSharedStyles.mt32]}>
      {navigation.canGoBack() && (
        <Button
          variant="secondary"
          iconLeading={IconEnum.ArrowLeft}
          flipIconLeadingForRTL
          accessibilityLabel={t('back')}
          onPress={() => navigation.goBack()}
        />
      )}
      <Button
        text={text}
        loading={isBusy}
        disabled={isBusy || isDisabled}
        onPress={onPress}
        style={layoutSharedStyles.flex}
      />
    </View>
  );
}
