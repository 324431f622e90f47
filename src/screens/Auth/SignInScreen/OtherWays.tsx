/*
 * Draws the sign-in buttons that need no password form, as far as `useOtherWays` reports them for
 * the company. Microsoft and Google share one row below the "or" line, and single sign-on has its
 * own button underneath. If neither group is available, nothing is drawn.
 */
import { View } from 'react-native';
import { useOtherWays } from '@/data/session/signIn/useOtherWays';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { OrSeparator } from '../OrSeparator';

/** The buttons for signing in with Microsoft, Google or the company's single sign-on. */
export function OtherWays({ companyName }: { companyName: string }) {
  const { t } = useTranslation();
  // One busy flag disables all the buttons, so a second way cannot be started from here while
  // another is running.
  const ways = useOtherWays(companyName, () =>
    Toast.danger({ description: t('something_went_wrong') }),
  );

  // Microsoft appears whenever the row does, and Google only as an addition. Alone, Microsoft has
  // room for the long label; beside Google it gets the short one. Single sign-on takes the larger
  // top margin when no row stands above it.
  return (
    <>
      {ways.hasAccounts && (
        <>
          <OrSeparator />
          <View style={[layoutSharedStyles.row, layoutSharedStyles.gap8]}>
            <Button
              variant="secondary"
              iconLeading={IconEnum.MicrosoftBrands}
              text={t(ways.hasGoogle ? 'microsoft' : 'sign_in_with_microsoft')}
              disabled={ways.isBusy}
              onPress={ways.openMicrosoft}
              style={layoutSharedStyles.flex}
            />
            {ways.hasGoogle && (
              <Button
                variant="secondary"
                iconLeading={IconEnum.GoogleBrands}
                text={t('google')}
                disabled={ways.isBusy}
                onPress={ways.openGoogle}
                style={layoutSharedStyles.flex}
              />
            )}
          </View>
        </>
      )}
      {ways.hasSingleSignOn && (
        <Button
          variant="secondary"
          iconLeading={IconEnum.Key}
          text={t('label.sso')}
          disabled={ways.isBusy}
          onPress={ways.startSingleSignOn}
          style={ways.hasAccounts ? layoutSharedStyles.mt12 : layoutSharedStyles.mt24}
        />
      )}
    </>
  );
}
