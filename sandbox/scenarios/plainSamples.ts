/*
 * Describes sample requests as data: who files what, with which facts and how long ago.
 * seedRequests takes the list, sets the age and the two flags apart, and files the rest in the
 * order of the list, which is not the order of their ages. Building the list files nothing, though
 * it draws ids from the world and reads families, assets and custom kinds, so the people have to
 * be complete before. Most facts are checked against the type of their kind with satisfies, which
 * keeps a sample from drifting away from what that kind expects.
 */
import { assetsOf } from '../world/assets.ts';
import { today } from '../world/attendance.ts';
import { addDays } from '../world/days.ts';
import { familyOf } from '../world/family.ts';
import { companyOf, getPerson, type Person } from '../world/people.ts';
import type { Filing } from '../world/requests/fileRequest.ts';
import type { AssetFacts } from '../world/requests/kinds/asset.ts';
import type { AssetClearanceFacts } from '../world/requests/kinds/assetClearance.ts';
import type { TripFacts } from '../world/requests/kinds/businessTrip.ts';
import type { CustomFacts } from '../world/requests/kinds/custom.ts';
import type { DelegationFacts } from '../world/requests/kinds/delegation.ts';
import type { DocumentFacts } from '../world/requests/kinds/document.ts';
import type { VisaFacts } from '../world/requests/kinds/exitReentryVisa.ts';
import type { ExpenseClaimFacts } from '../world/requests/kinds/expenseClaim.ts';
import type { FlightTicketFacts } from '../world/requests/kinds/flightTicket.ts';
import type { HiringFacts } from '../world/requests/kinds/hiring.ts';
import type { InfoChangeFacts } from '../world/requests/kinds/infoChange.ts';
import type { LetterFacts } from '../world/requests/kinds/letter.ts';
import type { LoanFacts } from '../world/requests/kinds/loan.ts';
import type { OffboardingFacts } from '../world/requests/kinds/offboarding.ts';
import type { ResignationFacts } from '../world/requests/kinds/resignation.ts';
import { nextId, type World } from '../world/World.ts';
import { words } from '../world/words.ts';
import { payrollSamples } from './payrollSamples.ts';
import type { Team } from './seedRequests.ts';

/**
 * A filing with three instructions for the seeding, which are removed before the request is filed.
 * A granted sample is approved three hours after its filing, so its age has to be more than three
 * hours, or the approval would lie in the future. The youngest granted one here is 101 hours old
 * and is approved 98 hours ago. Without isViewOnly the request is not view-only.
 */
export type Sample = Filing & { filedHoursAgo: number; isGranted?: boolean; isViewOnly?: boolean };

/**
 * One request of every kind, except those about attendance and leaves. The facts of plain kinds are
 * returned unchanged in lists and details.
 */
export function plainSamples(world: World, { employee, manager, colleagues }: Team): Sample[] {
  // Counts from today as it is while the list is built, not from the moment of filing. The loan
  // filed 1100 hours ago, nearly 46 days, is issued on day -40 and so about six days after its
  // filing.
  const day = (count: number) => addDays(today(world), count);
  // The index wraps around, so a short team still serves every sample: with three colleagues, 4 %
  // 3 = 1 gives the second one, who then files several of them. With no colleagues the remainder
  // is NaN, the lookup gives undefined, and the employee steps in. Equal indexes give the same
  // person, which the samples rely on when they read a family or assets for the one who files.
  const pick = (index: number): Person => colleagues[index % colleagues.length] ?? employee;
  // The person above the manager, used as the delegator in the delegation request. A manager
  // without a manager of their own stands in, so that the sample still has a valid id.
  const director = manager.managerId === null ? manager : getPerson(world, manager.managerId);
  // Kept in a variable because the ticket request and the papers below must describe the same
  // person.
  const traveller = pick(3);
  // Reversing puts the last word first, so that it can be split off. "A B C" becomes C, B, A: the
  // last name is C and the rest is B, A, which a second reverse in the ticket turns back into "A
  // B". That reverse changes the array in place, so doing it twice would swap the names again. A
  // name of one word leaves the first names empty.
  const [lastName = '', ...firstNames] = traveller.name.en.split(' ').reverse();
  // The document fields that the traveller and the dependents share. They are spread before a
  // person's own fields, so that those win. The const assertion keeps the id type a literal;
  // widened to string, it would not fit a type that lists the allowed values.
  const papers = {
    name_on_passport: traveller.name.en.toUpperCase(),
    last_name: lastName,
    id_type: 'iqama' as const,
    id_expiry_date: day(400),
    document_issuing_country_id: 1,
    nationality_id: 3,
  };
  // A dependent who is not taken from the traveller's family, which is why the ticket gives null
  // as the family id. The two fields written here replace or complete the shared papers, and the
  // last name remains the traveller's.
  const cousin = { ...papers, first_name: 'Tim', id_number: '2390000009' };

  // Found by position: the first custom kind must be the business cards and the second the
  // equipment, because the answers below are written for those questions. If the company has fewer
  // kinds, the samples fall back to id 0 and no fields.
  const [businessCards, equipment] = companyOf(world, employee).customKinds;
  // In the ticket, each family member's id and relation are renamed to the request's field names
  // and the translated name is dropped. The added dependent joins the list before the last map, so
  // that all go through the same step: any gender other than "Male" becomes "Female", and the id
  // type is repeated under a second name. The business trip's flights lie a day outside the trip
  // on both sides, days 8 and 12 around 9 to 11. The cash advances at the end are computed: number
  // 2 is filed 48 hours ago with a total of 200.
  return [
    {
      type: 'FlightTicketRequest',
      person: traveller,
      filedHoursAgo: 50,
      facts: {
        departure_date: day(30),
        return_date: day(44),
        round_trip: true,
        flight_class: 'economy',
        origin_airport_id: 1,
        destination_airport_id: 5,
        contact_info: {
          email: traveller.email,
          phone: { code: '+966', number: traveller.phone },
        },
        traveler_info: {
          ...papers,
          first_name: firstNames.reverse().join(' '),
          id_number: traveller.identityNumber,
          gender: traveller.gender,
          birth_date: traveller.dateOfBirth,
        },
        flight_ticket_request_dependents_attributes: [
          ...familyOf(traveller).map(({ id, name_i18n, relation, ...member }) => ({
            ...papers,
            ...member,
            relationship: relation,
            family_detail_id: id,
          })),
          {
            ...cousin,
            gender: 'Male',
            date_of_birth: '2022-01-30',
            relationship: 'son',
            family_detail_id: null,
          },
        ].map((each) => ({
          ...each,
          gender: each.gender === 'Male' ? 'Male' : 'Female',
          document_id_type: papers.id_type,
        })),
      } satisfies FlightTicketFacts,
    },
    {
      type: 'LetterRequest',
      person: employee,
      filedHoursAgo: 130,
      isGranted: true,
      reason: words('For my bank', 'للبنك الذي أتعامل معه'),
      facts: {
        letter_type: { name: words('Salary certificate', 'شهادة راتب') },
        directed_to_en: 'Najd National Bank',
        directed_to_ar: 'بنك نجد الوطني',
        date: day(-6),
      } satisfies LetterFacts,
    },
    {
      type: 'LoanRequest',
      person: employee,
      filedHoursAgo: 28,
      reason: words('New car', 'شراء سيارة'),
      facts: { typeId: 1, amount: 12_000, monthly: 1000, issuedOn: day(20) } satisfies LoanFacts,
    },
    {
      type: 'LoanRequest',
      person: employee,
      filedHoursAgo: 1100,
      isGranted: true,
      facts: { typeId: 3, amount: 6000, monthly: 2000, issuedOn: day(-40) } satisfies LoanFacts,
    },
    {
      type: 'BusinessTripRequest',
      person: pick(1),
      filedHoursAgo: 70,
      reason: words('Trade fair', 'حضور معرض تجاري'),
      facts: {
        cityId: 4,
        from: day(9),
        to: day(11),
        serviceIds: [1, 4],
        ticket: {
          leaving_date: day(8),
          returning_date: day(12),
          include_user: true,
          family_detail_ids: familyOf(pick(1)).map(({ id }) => id),
        },
        visa: { entry_type: 'Single', period: '2', apply_date: day(5) },
      } satisfies TripFacts,
    },
    {
      type: 'ExpenseClaimRequest',
      person: pick(2),
      filedHoursAgo: 33,
      reason: words('Visit to the Jeddah branch', 'زيارة فرع جدة'),
      facts: {
        items: [
          {
            id: nextId(world),
            name: words('Taxi to the airport', 'سيارة أجرة إلى المطار'),
            date: day(-3),
            amount: 86.5,
            description: words('The train did not run.', 'كان القطار متوقفًا.'),
            files: [],
          },
        ],
      } satisfies ExpenseClaimFacts,
    },
    {
      type: 'AssetRequest',
      person: pick(4),
      filedHoursAgo: 15,
      reason: words('Second screen', 'أحتاج إلى شاشة ثانية'),
      facts: { wishes: [{ id: nextId(world), typeId: 3 }] } satisfies AssetFacts,
    },
    {
      type: 'DocumentRequest',
      person: pick(0),
      filedHoursAgo: 140,
      isGranted: true,
      facts: {
        category: 'passport',
        fileTypeId: null,
        fields: {
          passport_number: 'P8451207',
          passport_issue_place: words('Riyadh', 'الرياض'),
          // Dates as somebody typed them.
          passport_issue_date: '11-02-2024',
          passport_expiry_date: '10-02-2034',
        },
      } satisfies DocumentFacts,
    },
    {
      type: 'ResignationRequest',
      person: pick(4),
      filedHoursAgo: 500,
      isViewOnly: true,
      facts: { reasonId: '5', date: day(40) } satisfies ResignationFacts,
    },
    {
      type: 'DelegationRequest',
      person: manager,
      filedHoursAgo: 60,
      facts: { delegatorId: director.id, from: day(6), to: day(8) } satisfies DelegationFacts,
    },
    {
      type: 'Request',
      customTypeId: businessCards?.id ?? 0,
      person: employee,
      filedHoursAgo: 55,
      reason: words('For the trade fair', 'من أجل المعرض التجاري'),
      facts: {
        fields: businessCards?.fields ?? {},
        answers: [
          {
            name_en: 'Name on the card',
            name_ar: 'الاسم على البطاقة',
            type: 'text',
            value: [employee.name.en],
          },
          {
            name_en: 'Number of cards',
            name_ar: 'عدد البطاقات',
            type: 'number',
            value: ['250'],
          },
          {
            name_en: 'Languages',
            name_ar: 'اللغات',
            type: 'multiple_choice',
            value: ['English', 'العربية'],
          },
          { name_en: 'Needed from', name_ar: 'مطلوبة من', type: 'date', value: [day(12)] },
          { name_en: 'Until', name_ar: 'حتى', type: 'date', value: [day(16)] },
        ],
      } satisfies CustomFacts,
    },
    {
      type: 'Request',
      customTypeId: equipment?.id ?? 0,
      person: pick(4),
      filedHoursAgo: 54,
      facts: {
        fields: equipment?.fields ?? {},
        answers: [
          {
            name_en: 'Please describe what you will use it for and how often',
            name_ar: 'يرجى توضيح الغرض من استخدامها وعدد مرات الاستخدام',
            type: 'text',
            value: ['A second screen for the plans of the new branch, on two days a week'],
          },
          {
            name_en: 'Terms',
            name_ar: 'الشروط',
            type: 'multiple_choice',
            value: ['I have read the equipment policy and accept its terms and conditions'],
          },
        ],
      } satisfies CustomFacts,
    },
    {
      type: 'ExitReentryVisaRequest',
      person: pick(1),
      filedHoursAgo: 64,
      facts: {
        visa: { entry_type: 'Single', period: '2', apply_date: day(25) },
        ticket: {
          leaving_date: day(27),
          returning_date: day(41),
          include_user: true,
          family_detail_ids: familyOf(pick(1)).map(({ id }) => id),
        },
      } satisfies VisaFacts,
    },
    {
      type: 'AssetClearRequest',
      person: pick(2),
      filedHoursAgo: 76,
      facts: { assets: assetsOf(world, pick(2)).slice(0, 1) } satisfies AssetClearanceFacts,
    },
    {
      type: 'InfoChangeRequest',
      person: pick(0),
      filedHoursAgo: 81,
      facts: {
        changeset: { telephone: '512345678', district: words('Al Olaya', 'العليا') },
        old_changeset: { telephone: pick(0).phone, district: words('Al Yasmin', 'الياسمين') },
      } satisfies InfoChangeFacts,
    },
    {
      type: 'HiringRequest',
      person: manager,
      filedHoursAgo: 95,
      facts: {
        title_en: 'Backend engineer',
        title_ar: 'مهندس خوادم',
        no_of_vacancies: 2,
        start_date: day(60),
        description: words(
          'Knows how payments work and likes to explain them.',
          'خبرة في أنظمة المدفوعات وقدرة على شرحها.',
        ),
      } satisfies HiringFacts,
    },
    {
      type: 'EwaRequest',
      person: pick(1),
      filedHoursAgo: 101,
      isGranted: true,
      facts: { amount: 800, charges: 12, organization: { currency_type: 'SAR' }, date: day(-4) },
    },
    {
      type: 'OffboardingRequest',
      person: pick(2),
      filedHoursAgo: 620,
      isViewOnly: true,
      facts: {
        initiator: 'employee',
        termination_type: 'end_of_contract',
        termination_reason: 'article_81',
        termination_details: words('I return to my family.', 'سأعود للعيش مع عائلتي.'),
        last_working_day: day(35),
      } satisfies OffboardingFacts,
    },
    ...payrollSamples(world, pick),
    ...[1, 2, 3].map((number) => ({
      type: 'CashAdvanceRequest',
      person: pick(number),
      filedHoursAgo: 24 * number,
      facts: { association_id: number, metadata: { title: `Cash ${number}` }, total: 100 * number },
    })),
  ];
}
