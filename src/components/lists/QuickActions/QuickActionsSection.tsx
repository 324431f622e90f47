/*
 * Draws a heading with a settings button above a carousel of shortcut cards. The types chosen in
 * the store are matched with the actions available to the user, and the matches become cards whose
 * presses go through `useOpenQuickAction`. Placeholders stand in while the available actions load,
 * and a retry card is added when that fails.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useQuickActionsStore } from '@/data/quickActions/useQuickActionsStore';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { Carousel } from '../Carousel/Carousel';
import { QUICK_ACTIONS_DICT } from './QUICK_ACTIONS_DICT';
import {
  halfWidth,
  QuickActionsSectionItem,
  QuickActionsSectionItemSkeleton,
} from './QuickActionsSectionItem';
import { useAvailableQuickActions } from './useAvailableQuickActions';
import { useOpenQuickAction, useOpenQuickActionsSettings } from './useOpenQuickAction';

/**
 * Neither entry has a `requestType`, so they are never among `actions` and are added by hand
 * below.
 */
const { General, EditQuickActions } = QUICK_ACTIONS_DICT;
/**
 * The numbers serve only as keys for five placeholder cards.
 */
const PLACEHOLDERS = [1, 2, 3, 4, 5];

/** The row of shortcuts to request forms that the person has chosen. */
export function QuickActionsSection({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const openSettings = useOpenQuickActionsSettings();
  const chosen = useQuickActionsStore(({ quickActions }) => quickActions);
  const open = useOpenQuickAction();
  const { actions, isLoading, isLoadingError, refetch } = useAvailableQuickActions();

  // Keeps the order of `chosen` and drops types that aren't available. With LoanRequest and
  // LeaveRequest chosen and only LeaveRequest available, one card is left.
  const shown = chosen.flatMap((type) => actions.filter(({ requestType }) => requestType === type));
  // Also true when shortcuts are chosen but none is available. Loading and failure are excluded,
  // because a missing match then says nothing about the choice.
  const isEmpty = shown.length === 0 && !isLoading && !isLoadingError;
  const entries = [General, ...(isEmpty ? [EditQuickActions] : shown)];
  // The carousel uses `icon` as the key of a card, so entries shown together need different icons.
  const items = entries.map((entry) => ({
    icon: entry.icon,
    label: t(entry.titleI18nKey).trim(),
    onPress: () => open(entry),
  }));
  // Comes last, after `General` and any shortcuts. `General` plus this card make two, which get
  // half the row each and don't scroll.
  if (isLoadingError) {
    const label = t('start.retry');
    items.push({ icon: IconEnum.ArrowsRotate, label, onPress: () => void refetch() });
  }
  // The `key` made from `chosen` mounts a new carousel when the choice changes, so nothing of the
  // old one's state, such as its scroll position, is carried over.
  return (
    <View style={containerStyle}>
      <View style={styles.header}>
        <Typography variant="titleMedium" numberOfLines={1} style={styles.title}>
          {t('label.quick_actions')}
        </Typography>
        {/* When no shortcut is chosen, a card in the row opens the same screen. The button is then
            invisible but keeps its space. */}
        <Button
          variant="tertiary"
          iconLeading={IconEnum.Plus}
          accessibilityLabel={t('quick_actions_add_new')}
          disabled={isEmpty}
          onPress={openSettings}
          style={isEmpty && styles.unseen}
        />
      </View>
      {isLoading ? (
        <Carousel
          data={PLACEHOLDERS}
          keyExtractor={String}
          renderItem={() => <QuickActionsSectionItemSkeleton />}
        />
      ) : (
        <Carousel
          key={chosen.join()}
          data={items}
          keyExtractor={({ icon }) => icon}
          renderItem={(item) => (
            <QuickActionsSectionItem {...item} containerStyle={items.length === 2 && halfWidth} />
          )}
          scrollEnabled={items.length !== 2}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: layoutPadding,
    paddingEnd: 4,
    marginBottom: 4,
  },
  title: { flex: 1 },
  unseen: { opacity: 0 },
});
