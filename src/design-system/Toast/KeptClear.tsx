import { NavigationContext } from '@react-navigation/native';
import { type ComponentRef, use, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { type KeptPart, keptParts } from './findFreePlace';

/** Something below the top bar that messages don't cover while it is on screen: tabs, a heading. */
export function KeptClear(props: ViewProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const navigation = use(NavigationContext);
  useEffect(() => {
    const part: KeptPart = (tell) => {
      if (navigation && !navigation.isFocused()) return;
      view.current?.measureInWindow((_x, top, _width, height) => tell({ top, height }));
    };
    keptParts.add(part);
    return () => void keptParts.delete(part);
  }, [navigation]);
  return <View ref={view} collapsable={false} {...props} />;
}
