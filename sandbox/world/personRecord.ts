/*
 * Turns a stored person into the records that clients receive. `personRecord` is the short form
 * for places where somebody is merely shown; `sessionRecord` builds on it and adds rights, team,
 * company settings and onboarding for the person who is signed in. Both read the current state at
 * each call and change nothing.
 */
import { eitherForm } from './eitherForm.ts';
import { colleaguesOf, companyOf, type Person, subordinatesOf } from './people.ts';
import type { World } from './World.ts';
import { words } from './words.ts';

/**
 * One shared object for everybody, so it must not be altered for a single person.
 */
export const PAYGROUP = { id: 1, name_i18n: words('Monthly', 'شهري') };

/** Somebody as every list, step and comment shows them. */
export const personRecord = (person: Person) => ({
  id: person.id,
  code: person.code,
  email: person.email,
  name: person.name.en,
  name_ar: person.name.ar,
  name_i18n: person.name,
  full_name_i18n: person.name,
  job_title: person.jobTitle.name.en,
  job_title_i18n: person.jobTitle.name,
  avatar: person.avatar,
  avatar_thumb: person.avatar,
});

/** The signed-in employee, with everything that steers the client. */
export function sessionRecord(world: World, person: Person) {
  const company = companyOf(world, person);
  // Includes people at any distance below, so the flags for team members and the request tabs hold
  // for indirect reports too.
  const subordinates = subordinatesOf(world, person).map(({ id }) => id);
  // Stays undefined for somebody without an entity, which becomes null in the record.
  const entity = company.entities.find(({ id }) => id === person.entityId);
  // Without the null check, people who have no entity would count as colleagues in one. The person
  // is in the result when an entity is set.
  const entityColleagues = colleaguesOf(world, person).filter(
    ({ entityId }) => person.entityId !== null && entityId === person.entityId,
  );
  const { spending, wageAccess } = company;
  // Takes two fields out of the short form: the full avatar is left out, with `avatar_thumb`
  // staying, and the translated job title is handed to `eitherForm` below.
  const { avatar: _avatar, job_title_i18n, ...shown } = personRecord(person);
  // The short form has to be spread first, because `job_title` is a plain text in it and is
  // replaced here by an object with id and name. Wage access is "active" for a person to whom it
  // is offered, whatever the company's state; otherwise the company's state is passed on. The main
  // entity is the first one of the company, not the person's own, and null if there is none. A
  // language that was never chosen gives an empty list of configurations.
  return {
    ...shown,
    first_name: person.firstName.en,
    first_name_ar: person.firstName.ar,
    full_name_en: person.name.en,
    full_name_ar: person.name.ar,
    job_title: { id: person.jobTitle.id, name_i18n: person.jobTitle.name },
    ...eitherForm(person.id, {}, { job_title_i18n }),
    date_of_birth: person.dateOfBirth,
    joining_date: person.joiningDate,
    nationality: person.nationality,
    telephone: person.phone,
    country_phone_code: '+966',
    paygroup: PAYGROUP,
    entity_country_code: company.country.code,
    roles_list: person.roles,
    is_super_admin: person.isSuperAdmin,
    permission_scopes: person.permissions,
    subordinate_ids: subordinates,
    managed_groups_employees_ids: [],
    own_entity_employee_ids: entityColleagues.map(({ id }) => id),
    has_team_members: subordinates.length > 0,
    can_view_dashboard_request_tabs: subordinates.length > 0 || person.isSuperAdmin,
    ...eitherForm(
      person.id,
      { organization_entity_id: person.entityId },
      { organization_entity: entity ? { id: entity.id } : null },
    ),
    organization: {
      id: company.id,
      slug: company.slug,
      name_i18n: company.name,
      shift_breaks_enabled: company.hasShiftBreaks,
      multi_entity_enabled: company.entities.length > 0,
      main_organization_entity_id: company.entities[0]?.id ?? null,
      seha_verification_enabled: company.hasSehaVerification,
      ewa_config: {
        state: person.wageAccess.isOffered ? 'active' : wageAccess.state,
        absher_enabled: wageAccess.isAbsherEnabled,
      },
      spend_management: {
        enabled: spending.isEnabled,
        sub_modules: {
          expense_reports: { enabled: spending.hasReports },
          expense_claims: {
            enabled: spending.hasClaims,
            multi_currency: spending.hasForeignCurrencies,
          },
          spend_policy: { v2: spending.hasPolicy },
          accounting_integration: { enabled: spending.hasAccounting },
        },
      },
    },
    employee_configurations: person.language
      ? [{ name: 'language_preference', value: person.language }]
      : [],
    is_onboarding_employee: person.onboarding.isActive,
    onboarding_employee_status: person.onboarding.status,
    onboarding_employee_template_version_id: person.onboarding.templateId,
    ewa_config: { registered: person.wageAccess.isRegistered },
    chat_support_config: { is_enabled: person.hasSupportChat, token: null },
  };
}
