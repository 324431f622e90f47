import { Hono } from 'hono';
import { z } from 'zod';
import { readBody, readQuery } from '../service/input.ts';
import { ok, respond } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { type Company, findCompany, getCompany } from '../world/companies.ts';
import { sendCode, takeCode } from '../world/outbox.ts';
import { findByLogin, type Person } from '../world/people.ts';
import { notFound, Refusal } from '../world/Refusal.ts';
import { getVersions } from '../world/settings.ts';
import { words } from '../world/words.ts';

const companyName = z.object({ company_name: z.string().optional() });
const identity = z
  .object({
    email: z.string().optional(),
    phone_number: z.string().optional(),
    otp_code: z.string().optional(),
  })
  .refine(({ email, phone_number }) => email || phone_number, 'email or phone_number is missing');

const validationRecord = (company: Company) => ({
  slug: company.slug,
  logo: company.logo,
  country: { name_en: company.country.nameEn },
  is_saml_account_enabled: company.hasSamlSignOn,
  only_sso_login: company.hasOnlySingleSignOn,
  activated_modules: company.modules,
});

const UNKNOWN = words('We could not find an account.', 'لم نتمكن من العثور على حساب.');

/** What a client asks before anybody has signed in. */
export const companyRoutes = new Hono<ServiceEnv>()
  .get('/min_react_version', (c) => ok(c, getVersions(c.var.world)))
  .post('/sessions/validate_company', (c) => {
    const typed = readBody(c, companyName).company_name ?? readQuery(c, companyName).company_name;
    const company = findCompany(c.var.world, typed ?? '', c.var.region);
    if (company) return ok(c, validationRecord(company));
    return notFound(words('There is no company with this name.', 'لا توجد شركة بهذا الاسم.'));
  })
  .post('/company_subdomains', (c) => {
    const { world, region } = c.var;
    const { email, phone_number, otp_code } = readBody(c, identity);
    const login = (email ?? phone_number ?? '').trim().toLowerCase();
    const accounts = findByLogin(world, login).filter(
      ({ companyId }) => getCompany(world, companyId).region === region,
    );
    // The first region that answers wins, so this one must fail for people whom it doesn't know.
    if (accounts.length === 0) throw new Refusal(422, { error: UNKNOWN });
    // `success: false` is no error here: it only says that no code was sent.
    const answerLookup = (isCodeSent: boolean, organizations: object[]) =>
      respond(c, {
        success: isCodeSent,
        data: { two_factor_required: isCodeSent, organizations },
      });
    const needsCode = accounts.some(({ account }) => account.hasSecondFactor);
    if (needsCode && !otp_code) {
      sendCode(world, login, 'company');
      return answerLookup(true, []);
    }
    if (otp_code) takeCode(world, login, 'company', otp_code);
    const listed = accounts.map((account) =>
      lookupRecord(getCompany(world, account.companyId), account),
    );
    return answerLookup(false, listed);
  });

const lookupRecord = (company: Company, { account }: Person) => ({
  id: company.id,
  slug: company.slug,
  name_i18n: company.name,
  logo: company.logo,
  status: company.status,
  logged_in_before: account.hasSignedInBefore,
});
