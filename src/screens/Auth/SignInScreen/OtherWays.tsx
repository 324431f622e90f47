import { View } from 'react-native';
import { getIsHuawei } from '@/core/device/getIsHuawei';
import { jLogger } from '@/core/logging/jLogger';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { signInWithGoogle, signInWithMicrosoft } from '@/data/session/identityActions';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { OrSeparator } from '../OrSeparator';
import { openSingleSignOn } from './openSingleSignOn';

/** Signing in without a password of our own. */
export function OtherWays({ companyName: slug }: { companyName: string }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { company, fetching } = useAppSelector(({ authUser }) => authUser);
  const hasGoogle = !getIsHuawei();

  async function startSingleSignOn() {
    try {
      await openSingleSignOn();
    } catch (failure) {
      jLogger.error(failure, 'Single sign-on did not start');
      Toast.danger({ title: t('something_went_wrong') });
    }
  }

  return (
    <>
      {company.only_sso_login ? null : (
        <>
          <OrSeparator />
          <View style={[layoutSharedStyles.row, layoutSharedStyles.gap8]}>
            <Button
              variant="secondary"
              iconLeading={IconEnum.MicrosoftBrands}
              text={t(hasGoogle ? 'microsoft' : 'sign_in_with_microsoft')}
              disabled={fetching}
              onPress={() => void dispatch(signInWithMicrosoft({ slug }))}
              style={layoutSharedStyles.flex}
            />
            {hasGoogle && (
              <Button
                variant="secondary"
                iconLeading={IconEnum.GoogleBrands}
                text={t('google')}
                disabled={fetching}
                onPress={() => void dispatch(signInWithGoogle({ slug }))}
                style={layoutSharedStyles.flex}
              />
            )}
          </View>
        </>
      )}
      {company.is_saml_account_enabled && (
        <Button
          variant="secondary"
          iconLeading={IconEnum.Key}
          text={t('label.sso')}
          disabled={fetching}
          onPress={() => void startSingleSignOn()}
          style={company.only_sso_login ? layoutSharedStyles.mt24 : layoutSharedStyles.mt12}
        />
      )}
    </>
  );
}
