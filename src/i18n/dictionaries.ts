import type { Dictionary } from './Dictionary';
import { assetsAndDocuments } from './dictionaries/assetsAndDocuments';
import { assistant } from './dictionaries/assistant';
import { attendance } from './dictionaries/attendance';
import { dates } from './dictionaries/dates';
import { device } from './dictionaries/device';
import { excuse } from './dictionaries/excuse';
import { flights } from './dictionaries/flights';
import { general } from './dictionaries/general';
import { greetings } from './dictionaries/greetings';
import { home } from './dictionaries/home';
import { identity } from './dictionaries/identity';
import { loansAndPay } from './dictionaries/loansAndPay';
import { location } from './dictionaries/location';
import { notifications } from './dictionaries/notifications';
import { offboarding } from './dictionaries/offboarding';
import { onboarding } from './dictionaries/onboarding';
import { overtime } from './dictionaries/overtime';
import { profile } from './dictionaries/profile';
import { punchCorrection } from './dictionaries/punchCorrection';
import { punching } from './dictionaries/punching';
import { requestForms } from './dictionaries/requestForms';
import { requests } from './dictionaries/requests';
import { seha } from './dictionaries/seha';
import { sickAndLeave } from './dictionaries/sickAndLeave';
import { signIn } from './dictionaries/signIn';
import { spendClaims } from './dictionaries/spendClaims';
import { spendLists } from './dictionaries/spendLists';
import { spendReports } from './dictionaries/spendReports';
import { statuses } from './dictionaries/statuses';
import { visa } from './dictionaries/visa';

const TEXTS = {
  ...assetsAndDocuments,
  ...assistant,
  ...attendance,
  ...dates,
  ...device,
  ...excuse,
  ...flights,
  ...general,
  ...greetings,
  ...home,
  ...identity,
  ...loansAndPay,
  ...location,
  ...notifications,
  ...offboarding,
  ...onboarding,
  ...overtime,
  ...profile,
  ...punchCorrection,
  ...punching,
  ...requestForms,
  ...requests,
  ...seha,
  ...sickAndLeave,
  ...signIn,
  ...spendClaims,
  ...spendLists,
  ...spendReports,
  ...statuses,
  ...visa,
};

type Entry = keyof typeof TEXTS;
type BaseOf<Key> = Key extends `${infer Base}_ordinal_other`
  ? Base
  : Key extends `${infer Base}_other`
    ? Base
    : never;

/** Every key of the dictionaries; a text with plural or ordinal forms is called by its base. */
export type TranslationKey = Entry | BaseOf<Entry>;

/** A map and not the object itself: texts of the service, such as "constructor", are looked up too. */
export const DICTIONARY: ReadonlyMap<string, Dictionary[string]> = new Map(Object.entries(TEXTS));
