import { useSyncExternalStore } from 'react';
import { i18n, type Locale, type Translate, type TranslateText } from './i18n';

type Translation = { t: Translate; tText: TranslateText; language: string; locale: Locale };

const subscribe = (onChange: () => void) => i18n.addListener(onChange);

let current: Translation | undefined;

/**
 * New functions for each language: compiled components redraw only what depends on a changed value,
 * so a `t` that stays the same would keep texts of the former language on screen.
 */
function getTranslation(): Translation {
  if (current?.language !== i18n.language) {
    current = {
      t: (key, options) => i18n.t(key, options),
      tText: (text, options) => i18n.tText(text, options),
      language: i18n.language,
      locale: i18n.resolvedLanguage,
    };
  }
  return current as Translation;
}

export function useTranslation(): Translation {
  return useSyncExternalStore(subscribe, getTranslation, getTranslation);
}
