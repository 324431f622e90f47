import {
  type ComponentRef,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  View,
} from 'react-native';
import type { FollowScrollProps, ScrollOffset } from './followScroll';

type Followed = ScrollOffset & { followers: Set<() => void> };

/** Tells its distance anew when it is seen again: the last event of a scroll may have come while it was hidden. */
export function FollowedScrollView(props: ScrollViewProps) {
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  // Not by an event of the page's own: any scrolling closes the keyboard, whose coming resizes the page.
  const tell = useEffectEvent(({ scrollLeft, scrollTop, clientWidth, clientHeight }: HTMLElement) =>
    props.onScroll?.({
      nativeEvent: {
        contentOffset: { x: scrollLeft, y: scrollTop },
        layoutMeasurement: { width: clientWidth, height: clientHeight },
      },
    } as NativeSyntheticEvent<NativeScrollEvent>),
  );
  useEffect(() => {
    const page = view.current?.getScrollableNode() as unknown as HTMLElement;
    const observer = new ResizeObserver(() => tell(page));
    observer.observe(page);
    return () => observer.disconnect();
  }, []);
  return <ScrollView {...props} ref={view} />;
}

function createOffset(): Followed {
  const followers = new Set<() => void>();
  let distance = 0;
  return {
    followers,
    value: { get: () => distance },
    onScroll: ({ nativeEvent }) => {
      // The last event of a scroll comes late: a screen that was hidden meanwhile measures nothing.
      if (nativeEvent.layoutMeasurement.height === 0) return;
      distance = nativeEvent.contentOffset.y;
      for (const follow of followers) follow();
    },
  };
}

export const useScrollOffset = (): ScrollOffset => useState(createOffset)[0];

/** Writes into the page itself: a draw for each step would lag behind the finger. */
export function FollowScroll({ offset, getStyle, fadeTime, ...others }: FollowScrollProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    const { style } = view.current as unknown as HTMLElement;
    const { followers, value } = offset as Followed;
    const follow = () => {
      const { opacity, translateY } = getStyle(value.get());
      if (opacity !== undefined) style.opacity = String(opacity);
      if (translateY !== undefined) style.transform = `translateY(${translateY}px)`;
    };
    follow();
    if (fadeTime) style.transition = `opacity ${fadeTime}ms`;
    followers.add(follow);
    return () => {
      followers.delete(follow);
    };
  }, [offset, getStyle, fadeTime]);
  return <View ref={view} {...others} />;
}
