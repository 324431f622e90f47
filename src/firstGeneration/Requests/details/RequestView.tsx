/*
 * Lays out a request as an optional tab bar, a scrolling body and a bottom view. The tab index is
 * the one piece of state held here: it picks the card with the kind's content or the comments,
 * while the workflow section follows below in both cases unless isAwaited is set. Switching tabs
 * normally also fetches the request again, and LoadingModal shows while that runs.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomTabView } from '@/components/frames/CustomTabView/CustomTabView';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { RequestWorkflowSection } from '@/requests/details/blocks/RequestWorkflowSection';
import { useOpenRequest, useSaidChanges } from '@/requests/details/OpenRequestContext';
import type { RequestViewProps } from '@/requests/details/RequestViewFrame';
import { findRequestKind } from '@/requests/kinds/requestKinds';
import { RequestBottomView } from '../actions/RequestBottomView';
import { useStepReactions } from '../actions/useStepReactions';
import { CommentsView } from '../comments/CommentsView';
import { RequestCard } from './RequestCard';

/**
 * The order matters: index 0 is the details tab, which the code below compares with and returns
 * to.
 */
const TABS = [{ title: 'requestDetails' }, { title: 'workflow_comments' }];

/** The frame of the details screen. Each kind of request passes its own content. */
export function RequestView(props: RequestViewProps) {
  const { notice, children, isAwaited } = props;
  const { theme } = useAppContext();
  const { details, isFetching, refetch } = useOpenRequest();
  const [tab, setTab] = useState(0);
  // Created above the ScrollView on purpose: its key changes with the tab and remounts all that is
  // inside, so state kept in there would not survive a switch.
  const reactions = useStepReactions();
  // For a kind that is not found both flags are undefined, which means tabs are shown and each
  // switch fetches again.
  const { isWithoutTabs, isLoadedOnce } = findRequestKind(details.request_type)?.details ?? {};

  useSaidChanges(() => setTab(0));

  function select(next: number) {
    // Pressing the tab that is already selected must not cause another fetch.
    if (next === tab) return;
    setTab(next);
    // The promise is not awaited, so the new tab appears at once with the data at hand.
    if (!isLoadedOnce) void refetch();
  }

  return (
    <View style={[styles.screen, { backgroundColor: theme.BACKGROUND_COLOR }]}>
      {isWithoutTabs ? null : (
        <CustomTabView tabs={TABS} selectedTab={tab} setSelectedTab={select} />
      )}
      <ScrollView
        // The key makes each tab start at its top.
        key={tab}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {tab === 0 ? (
          <>
            {notice ? <View style={styles.notice}>{notice}</View> : null}
            <RequestCard {...props} />
            {children}
          </>
        ) : (
          <CommentsView />
        )}
        {isAwaited ? null : <RequestWorkflowSection reactions={reactions} />}
      </ScrollView>
      <RequestBottomView />
      <LoadingModal allowsTyping loading={isFetching} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { paddingTop: 16, paddingHorizontal: 16 },
  screen: { flex: 1 },
  content: { gap: 24, paddingBottom: 24 },
});
