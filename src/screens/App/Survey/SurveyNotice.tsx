/*
 * Fills the page with a final message for a survey that can't be answered any more. One flag
 * chooses the picture, both texts and the button's label, while the button leads to the bottom
 * tabs in either case.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/** Says that the survey has been answered, or that it is closed. */
export function SurveyNotice({ isClosed = false }: { isClosed?: boolean }) {
  // A caller that knows the survey was answered passes no flag and gets the version with the
  // celebrating picture. `isClosed` is for a survey that ended without an answer from this user.
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.page}>
      {isClosed ? (
        <Avatar variant="icon" icon={IconEnum.CircleXmark} size="xxl" />
      ) : (
        <Picture source={images.successTada} size={160} />
      )}
      <View style={styles.texts}>
        <Typography variant="titleLarge" align="center">
          {t(isClosed ? 'label.survey_closed' : 'label.end_of_the_survey')}
        </Typography>
        <Typography appearance="secondary" align="center">
          {t(
            isClosed
              ? 'label.survey_closed_by_the_admin'
              : 'label.you_may_safely_close_this_window',
          )}
        </Typography>
      </View>
      <Button
        text={t(isClosed ? 'status.closed' : 'label.go_to_home-1')}
        onPress={() => navigate('BottomTabs')}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The page centres its children, which would make the button only as wide as its text; `stretch`
 * gives it the full width inside the padding.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
  texts: { gap: 8 },
  button: { alignSelf: 'stretch' },
});
