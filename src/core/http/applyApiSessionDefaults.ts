/*
 * Writes the region's address, the slug and the language into the shared `api.defaults`, which
 * `api.request` reads for each request, so a change affects later requests only.
 */
import { getAppLocale } from '@/i18n/i18n';
import { getBasUrl } from '../config/regions';
import { getStorage } from '../storage/getStorage';
import { api } from './api';

/** Sends all further requests to the company's region, with the company's slug. */
export function applyApiSessionDefaults(slug = getStorage().slug): void {
  api.defaults.baseURL = getBasUrl();
  setDefaultHeader('slug', slug);
  setDefaultHeader('locale', getAppLocale());
  // Replaces the whole object, so default parameters set earlier are dropped.
  api.defaults.params = { slug };
}

export function setDefaultHeader(name: string, value: string | undefined): void {
  // `set` would turn undefined into the text "undefined", so the header is removed instead.
  if (value === undefined) api.defaults.headers.delete(name);
  else api.defaults.headers.set(name, value);
}
