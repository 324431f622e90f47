/*
 * Shows a searchable, paged list fed by a simulated service. The search text is part of the query
 * key, so each term has its own pages, starting at page 0. usePagedQuery calls load for a page,
 * and PagedList gets the pages flattened into one array of rows.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { usePagedQuery } from '@/core/query/usePagedQuery';
import { Card } from '@/design-system/Card/Card';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { Switch } from '@/design-system/Switch/Switch';
import { Typography } from '@/design-system/Typography/Typography';
import { sample } from '../sample';

/**
 * The number makes each name unique, which getKey relies on, as it uses the name itself as the row
 * key.
 */
const PEOPLE = Array.from({ length: 60 }, (_, index) =>
  sample(`Colleague ${index + 1}`, `زميل ${index + 1}`),
);
const PAGE = 15;

/**
 * Lives outside the component so that load, a plain function, can read the current setting.
 */
const service = { isDown: false };

async function load(search: string, page: number): Promise<string[]> {
  await new Promise<void>((resolve) => setTimeout(resolve, 600));
  // Read after the delay, so a request already under way also fails if the switch is turned on
  // within its 600 ms.
  if (service.isDown) throw new Error(sample('The service is away', 'الخدمة غير متاحة'));
  // Filters before slicing, so pages count matches only: page 1 covers matches 15 to 29. A page
  // past the end gives an empty array.
  return PEOPLE.filter((name) => name.includes(search)).slice(page * PAGE, (page + 1) * PAGE);
}

/** A list with search, paging and refresh. The switch makes its requests fail. */
export function ListSection() {
  const [search, setSearch] = useState('');
  const [isDown, setIsDown] = useState(false);
  const query = usePagedQuery({
    queryKey: ['gallery', search],
    queryFn: ({ pageParam }) => load(search, pageParam),
    initialPageParam: 0,
    // A full page means there may be more. Sixty names fill four pages, so a fifth request, for
    // page 4, returns nothing and ends the paging.
    getNextPageParam: (last, pages) => (last.length === PAGE ? pages.length : undefined),
  });
  return (
    <View style={{ height: 560, gap: 12 }}>
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <Switch
          checked={isDown}
          accessibilityLabel="Service is down"
          onChange={(next) => {
            // The service flag drives the failures and the state only moves the switch, so both
            // have to change together.
            service.isDown = next;
            setIsDown(next);
          }}
        />
        <Typography>{sample('Service is down', 'الخدمة متوقفة')}</Typography>
      </View>
      <PagedList
        query={query}
        rows={query.data?.pages.flat()}
        getKey={(name) => name}
        renderRow={(name) => (
          <Card>
            <Typography>{name}</Typography>
          </Card>
        )}
        placeholder={<Skeleton style={{ height: 54 }} />}
        empty={{ title: sample('Nobody by this name', 'لا أحد بهذا الاسم') }}
        search={{ value: search, onSearch: setSearch }}
      />
    </View>
  );
}
