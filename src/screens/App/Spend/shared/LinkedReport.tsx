/*
 * Shows the report a claim belongs to as a card with up to two actions. Each action exists only if
 * its handler is given: without `onPress` the card isn't interactive and has no chevron, and
 * without `onUnlink` there is no button.
 */
import { View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Card } from '@/design-system/Card/Card';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { t } from '@/i18n/i18n';

const { flex, gap8, rowCenter } = layoutSharedStyles;

type Props = {
  /**
   * An empty or missing title becomes a dash, both on the card and in its accessibility label.
   */
  title: string | null | undefined;
  /**
   * Leave it out where the report shouldn't be opened; the card then only informs.
   */
  onPress?: () => void;
  /** Removes the claim from the report. */
  onUnlink?: () => void;
};

/** The report that a claim is in; a press opens it. */
export const LinkedReport = ({ title, onPress, onUnlink }: Props) => (
  <Card interactive={Boolean(onPress)} accessibilityLabel={title || '-'} onPress={onPress}>
    <View style={[rowCenter, gap8]}>
      <Icon icon={IconEnum.Link} size={5} appearance="secondary" />
      <Typography variant="titleSmall" appearance="secondary" numberOfLines={1} style={flex}>
        {title || '-'}
      </Typography>
      {onUnlink ? (
        <Button
          variant="secondary"
          appearance="danger"
          iconLeading={IconEnum.LinkSlash}
          accessibilityLabel={t('screen_reader.unlink')}
          onPress={onUnlink}
        />
      ) : null}
      {onPress ? (
        <Icon icon={IconEnum.ChevronRight} size={4} appearance="tertiary" flipForRTL />
      ) : null}
    </View>
  </Card>
);
