import { StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { jLogger } from '@/core/logging/jLogger';
import type { SehaBanner } from '@/data/requests/seha/getSehaViewModel';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { zendeskChatInit } from '@/data/support/zendeskChatInit';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';

const LOOKS = {
  info: { icon: IconEnum.CircleInfoSolid, appearance: 'stateInfo', border: 'cardBorder' },
  warning: {
    icon: IconEnum.TriangleExclamationSolid,
    appearance: 'stateWarning',
    border: 'WARNING',
  },
  danger: {
    icon: IconEnum.CircleExclamationSolid,
    appearance: 'stateDanger',
    border: 'borderError',
  },
  success: {
    icon: IconEnum.CircleCheckSolid,
    appearance: 'stateSuccess',
    border: 'SUCCESS_DEFAULT',
  },
} as const;

/** How the check stands, or what keeps it from going on. */
export function SehaVerificationBanner({ banner }: { banner: SehaBanner }) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const signedIn = useCurrentUser();
  const { icon, appearance, border } = LOOKS[banner.color];

  async function handleContactSupport() {
    try {
      await zendeskChatInit(signedIn);
    } catch (failure) {
      jLogger.debugError(failure, 'Seha banner: opening support chat failed');
      toastFailure(t('label.try_again_later'));
    }
  }

  return (
    <View role="note" style={[styles.box, { borderColor: theme[border] }]}>
      <Icon icon={icon} appearance={appearance} />
      <View style={styles.texts}>
        {banner.title ? <Typography variant="titleSmall">{t(banner.title)}</Typography> : null}
        <Typography>
          <RichText
            text={banner.text}
            values={banner.values}
            tags={{
              span: (words) => (
                <Typography role="link" decoration="underline" onPress={handleContactSupport}>
                  {words.trim()}
                </Typography>
              ),
            }}
          />
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderStartWidth: 8,
    borderRadius: 8,
  },
  texts: { flex: 1, gap: 4, alignSelf: 'center' },
});
