import { accordionTokens } from './accordion';
import { avatarGroupTokens, avatarTokens } from './avatar';
import { badgeTokens } from './badge';
import { btnTokens } from './button';
import { cardTokens, itemTokens, selectItemListTokens, separatorTokens } from './card';
import { dialogTokens, drawerTokens } from './dialog';
import { chartTokens, skeletonTokens, sunTokens } from './feedback';
import { fieldGroupTokens, fieldTokens, labelTokens } from './field';
import { inputTokens } from './input';
import { controlTokens, inputGroupTokens, numberInputTokens } from './inputGroup';
import { dropdownMenuTokens, popoverTokens, tooltipTokens } from './menu';
import {
  actionHeaderTokens,
  breadcrumbTokens,
  linkTokens,
  pageHeaderTokens,
  paginationTokens,
  shellTokens,
} from './page';
import { shadows } from './shadows';
import { sidebarTokens } from './sidebar';
import { switchTokens } from './switch';
import { systemColors, systemDimensions } from './system';
import { tableTokens } from './table';
import { tabsTokens } from './tabs';
import { tagTokens } from './tag';
import { bannerTokens, toastTokens } from './toast';

/** Keep the order of the members, because some styles are built by iterating over a group. */
export const abcLightBase = {
  colors: {
    sys: systemColors,
    comp: {
      btn: btnTokens.colors,
      switch: switchTokens.colors,
      tooltip: tooltipTokens.colors,
      breadcrumb: breadcrumbTokens.colors,
      sidebar: sidebarTokens.colors,
      badge: badgeTokens.colors,
      dropdownMenu: dropdownMenuTokens.colors,
      tabs: tabsTokens.colors,
      pageHeader: pageHeaderTokens.colors,
      pagination: paginationTokens.colors,
      popover: popoverTokens.colors,
      link: linkTokens.colors,
      separator: separatorTokens.colors,
      input: inputTokens.colors,
      inputGroup: inputGroupTokens.colors,
      numberInput: numberInputTokens.colors,
      drawer: drawerTokens.colors,
      item: itemTokens.colors,
      avatar: avatarTokens.colors,
      accordion: accordionTokens.colors,
      avatarGroup: avatarGroupTokens.colors,
      card: cardTokens.colors,
      tag: tagTokens.colors,
      dialog: dialogTokens.colors,
      field: fieldTokens.colors,
      table: tableTokens.colors,
      selectItemList: selectItemListTokens.colors,
      chart: chartTokens.colors,
      control: controlTokens.colors,
      skeleton: skeletonTokens.colors,
      shell: shellTokens.colors,
      sun: sunTokens.colors,
    },
  },
  dimensions: {
    sys: systemDimensions,
    comp: {
      btn: btnTokens.dimensions,
      switch: switchTokens.dimensions,
      tooltip: tooltipTokens.dimensions,
      breadcrumb: breadcrumbTokens.dimensions,
      sidebar: sidebarTokens.dimensions,
      badge: badgeTokens.dimensions,
      dropdownMenu: dropdownMenuTokens.dimensions,
      tabs: tabsTokens.dimensions,
      pageHeader: pageHeaderTokens.dimensions,
      pagination: paginationTokens.dimensions,
      popover: popoverTokens.dimensions,
      link: linkTokens.dimensions,
      toast: toastTokens.dimensions,
      banner: bannerTokens.dimensions,
      separator: separatorTokens.dimensions,
      label: labelTokens.dimensions,
      input: inputTokens.dimensions,
      inputGroup: inputGroupTokens.dimensions,
      numberInput: numberInputTokens.dimensions,
      drawer: drawerTokens.dimensions,
      item: itemTokens.dimensions,
      avatar: avatarTokens.dimensions,
      accordion: accordionTokens.dimensions,
      avatarGroup: avatarGroupTokens.dimensions,
      card: cardTokens.dimensions,
      tag: tagTokens.dimensions,
      dialog: dialogTokens.dimensions,
      field: fieldTokens.dimensions,
      fieldGroup: fieldGroupTokens.dimensions,
      table: tableTokens.dimensions,
      actionHeader: actionHeaderTokens.dimensions,
      selectItemList: selectItemListTokens.dimensions,
      shell: shellTokens.dimensions,
    },
  },
  opacity: { sys: { overlay: 0.5 } },
  shadows,
  transitions: {
    sys: { duration: { fast: 50, medium: 500, slow: 1000 } },
    comp: {
      btn: {
        hover: { duration: 50, easing: [0.5, 0, 1, 1] },
        press: { duration: 50, easing: [0.5, 0, 1, 1] },
      },
    },
  },
  zIndex: {
    sys: {
      layer: {
        base: 0,
        content: 100,
        elevated: 200,
        overlay: 300,
        dropdown: 400,
        sticky: 500,
        modal: 600,
        popover: 700,
        tooltip: 800,
        notification: 900,
        maximum: 1000,
      },
    },
  },
};
