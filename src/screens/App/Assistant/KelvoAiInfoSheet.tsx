/*
 * Explains the assistant in a sheet, either as a welcome with a single page or as help with two
 * pages. The outer component chooses the title and passes the mode on, while the inner one keeps
 * track of the page and builds the buttons to match. Closing is left to the parent, which owns the
 * visibility.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetFooter, TitledSheet } from '@/components/sheets/TitledSheet/TitledSheet';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { StepView } from '@/platform/stepView';

/**
 * Translation keys for the first page, shown in this order. Each one also serves as a React key,
 * so none may occur twice.
 */
const SUBJECTS = [
  'label.your_work_related_data',
  'label.company_policies',
  'label.company_directory',
  'label.app_usage',
  'label.saudi_labor_law-1',
] as const;
/**
 * Points of the second page, which the welcome never reaches.
 */
const LIMITS = [
  'label.questions_limit',
  'label.starting_a_new_conversation_after_inactivity',
] as const;

type Props = {
  isVisible: boolean;
  /** Greets people on their first visit, with the first page only. */
  isWelcome: boolean;
  onClose: () => void;
};

export function KelvoAiInfoSheet({ isVisible, isWelcome, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <TitledSheet
      isVisible={isVisible}
      title={t(isWelcome ? 'label.welcome_to_kelvoai' : 'communication.how_kelvoai_works')}
      onClose={onClose}
      isFixed
    >
      <Pages isWelcome={isWelcome} onClose={onClose} />
    </TitledSheet>
  );
}

/**
 * Has three states: the welcome, the first page of the help and its second page. `isSecond` can
 * become true only in the help, because the welcome has no button that leads on.
 */
function Pages({ isWelcome, onClose }: Pick<Props, 'isWelcome' | 'onClose'>) {
  const { t } = useTranslation();
  const [isSecond, setIsSecond] = useState(false);
  // Shared by both button positions below, since closing moves from the left button to the right
  // one. Its text is 'start chatting' in the welcome and on the second page, and 'close' on the
  // first page of the help.
  const close = {
    text: t(isWelcome || isSecond ? 'label.start_chatting' : 'label.close'),
    onPress: onClose,
  };
  // The welcome shows one button, which closes the sheet. The help shows two: close and next on
  // the first page, then back and close on the second. The bar that marks the page appears in the
  // help only, as a single page needs none.
  return (
    <>
      <View style={styles.page}>
        <Avatar
          variant="icon"
          icon={IconEnum.WandMagicSparkles}
          color="blue"
          size="xxl"
          style={layoutSharedStyles.selfCenter}
        />
        {isSecond ? null : <Typography>{t('label.im_here_to_help_you_with')}</Typography>}
        <Points keys={isSecond ? LIMITS : SUBJECTS} />
        {isWelcome ? null : (
          <View style={styles.track}>
            <View style={[styles.step, isSecond && styles.second]} />
          </View>
        )}
      </View>
      <SheetFooter>
        <StepView step={isSecond ? 1 : 0} style={styles.buttons}>
          {isWelcome ? null : (
            <Button
              variant="secondary"
              {...(isSecond ? { text: t('label.back'), onPress: () => setIsSecond(false) } : close)}
              style={layoutSharedStyles.flex}
            />
          )}
          <Button
            {...(isWelcome || isSecond
              ? close
              : { text: t('label.next'), onPress: () => setIsSecond(true) })}
            style={layoutSharedStyles.flex}
          />
        </StepView>
      </SheetFooter>
    </>
  );
}

/**
 * Returns an array without a wrapper, so the points become direct children of the page and its gap
 * of 8 separates them.
 */
const Points = ({ keys }: { keys: readonly TranslationKey[] }) => {
  const { t } = useTranslation();
  return keys.map((key) => (
    <View key={key} style={styles.point}>
      <Typography appearance="secondary">•</Typography>
      <Typography appearance="secondary" style={layoutSharedStyles.flex}>
        {t(key)}
      </Typography>
    </View>
  ));
};

/**
 * The track is 32 wide and the step fills half of it, 16. `second` moves the step to the other
 * end, so two pages are assumed: a third would need another width and more positions.
 */
const styles = StyleSheet.create({
  page: { gap: 8, paddingHorizontal: layoutPadding, paddingBottom: 12 },
  track: {
    alignSelf: 'center',
    width: 32,
    height: 4,
    marginTop: 8,
    borderRadius: 2,
    backgroundColor: appColors.GrayModern100,
  },
  step: { width: '50%', height: '100%', borderRadius: 2, backgroundColor: appColors.PRIMARY500 },
  second: { alignSelf: 'flex-end' },
  point: { flexDirection: 'row', gap: 8 },
  buttons: { flexDirection: 'row', gap: 12 },
});
