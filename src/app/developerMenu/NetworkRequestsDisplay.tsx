/*
 * Lists the recorded calls, with a search by address, a filter by method and a button that deletes
 * them all. The calls are recorded outside React, so this view takes a fresh copy on a timer.
 * Search, method and expanded cards are local state, applied to that copy at each render, and a
 * refresh leaves them as they are.
 */
import { useEffect, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { SearchBar } from '@/components/lists/SearchBar/SearchBar';
import { Strip } from '@/components/lists/Strip/Strip';
import { clearNetworkRequests, getNetworkRequestInfo } from '@/core/http/capturedRequests';
import { appColors } from '@/design-system/palette/appColors';
import { Tag } from '@/design-system/Tag/Tag';
import { NetworkRequestCard } from './NetworkRequestCard';
import { NoNetworkRequests } from './NoNetworkRequests';
import { filterRequests, METHODS } from './networkRequests';
import { SimpleIcon } from './SimpleIcon';

const REFRESH_MS = 2000;

export function NetworkRequestsDisplay() {
  // The function itself is passed, so React calls it only for the first render. Without this first
  // copy the list would stay empty until the timer fires.
  const [requests, setRequests] = useState(getNetworkRequestInfo);
  const [search, setSearch] = useState('');
  // Undefined means calls of every method. A press on the selected tag goes back to that.
  const [method, setMethod] = useState<string>();
  // Holds ids and not positions, so a card stays open when new calls move it.
  const [expanded, setExpanded] = useState<readonly string[]>([]);
  // The cleanup stops the timer when the tab is unmounted.
  useEffect(() => {
    const timer = setInterval(() => setRequests(getNetworkRequestInfo()), REFRESH_MS);
    return () => clearInterval(timer);
  }, []);

  // Builds a new array each time. The list gets it as `extraData` and, seeing a new reference,
  // renders its rows again. With 1 and 2 open, a press on 1 leaves only 2.
  const toggle = (id: string) =>
    setExpanded(
      expanded.includes(id) ? expanded.filter((other) => other !== id) : [...expanded, id],
    );
  // Both copies are emptied. With only the record cleared, the old cards would stay until the next
  // refresh, up to two seconds later.
  const clear = () => {
    clearNetworkRequests();
    setRequests([]);
  };
  return (
    <View style={styles.page}>
      <SearchBar value={search} onChangeText={setSearch} placeholder="Search by URL" />
      <View>
        <Strip contentContainerStyle={styles.methods}>
          {METHODS.map((name) => (
            <Tag
              key={name}
              text={name}
              accessibilityLabel={name}
              closeButton={false}
              selected={name === method}
              onPress={() => setMethod(name === method ? undefined : name)}
            />
          ))}
          {method && (
            <Tag text="Clear" accessibilityLabel="Clear" onPress={() => setMethod(undefined)} />
          )}
        </Strip>
      </View>
      <FlatList
        data={filterRequests(requests, search, method)}
        extraData={expanded}
        keyExtractor={({ uniqueId }) => uniqueId}
        renderItem={({ item }) => (
          <NetworkRequestCard
            request={item}
            isExpanded={expanded.includes(item.uniqueId)}
            onPress={() => toggle(item.uniqueId)}
          />
        )}
        ListEmptyComponent={
          <NoNetworkRequests method={method} onReset={() => setMethod(undefined)} />
        }
        contentContainerStyle={styles.list}
      />
      <Pressable role="button" aria-label="Delete calls" onPress={clear} style={styles.delete}>
        <SimpleIcon name="delete" size={20} color={appColors.WHITE} />
      </Pressable>
    </View>
  );
}

/**
 * The delete button covers 120 to 164 from the bottom, and the list ends with 180 of free space,
 * so the last card can scroll above it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, gap: 12 },
  methods: { gap: 8 },
  list: { gap: 8, paddingBottom: 180 },
  delete: {
    position: 'absolute',
    bottom: 120,
    end: 20,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.GRAY900,
  },
});
