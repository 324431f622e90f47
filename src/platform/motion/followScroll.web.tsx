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

/**
 * Reports its offset again when it becomes visible, because the last scroll event may have come
 * while it was hidden.
 */
export function FollowedScrollView(props: ScrollViewProps) {
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  // Calls `onScroll` and dispatches no DOM event: any scroll event closes the keyboard, and the
  // page is also resized when the keyboard opens.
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
      // The last scroll event may come after the screen was hidden, when its offset reads 0.
      if (nativeEvent.layoutMeasurement.height === 0) return;
      distance = nativeEvent.contentOffset.y;
      for (const follow of followers) follow();
    },
  };
}

export const useScrollOffset = (): ScrollOffset => useState(createOffset)[0];

/**
 * Sets the styles in the DOM directly: rendering at each scroll event would lag behind the finger.
 */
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
