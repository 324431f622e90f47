import { today } from '../world/attendance.ts';
import { addDays } from '../world/days.ts';
import { companyOf, getPerson, type Person } from '../world/people.ts';
import { personRecord } from '../world/personRecord.ts';
import type { Filing } from '../world/requests/fileRequest.ts';
import type { World } from '../world/World.ts';
import { words } from '../world/words.ts';
import type { Team } from './seedRequests.ts';

type Sample = Filing & { filedHoursAgo: number; isGranted?: boolean; isViewOnly?: boolean };

const airport = (code: string, en: string, ar: string) => ({ code, name_i18n: words(en, ar) });

/** One request of every kind that only keeps what was filed, with the members that its lists and details show. */
export function plainSamples(world: World, { employee, manager, colleagues }: Team): Sample[] {
  const day = (count: number) => addDays(today(world), count);
  const pick = (index: number): Person => colleagues[index % colleagues.length] ?? employee;
  const director = manager.managerId === null ? manager : getPerson(world, manager.managerId);
  const dependents = [
    ['Laila', 'ليلى', 'spouse', 'female', '1993-02-11'],
    ['Yazan', 'يزن', 'son', 'male', '2017-06-03'],
    ['Joud', 'جود', 'daughter', 'female', '2019-10-22'],
    ['Tim', 'تيم', 'son', 'male', '2022-01-30'],
  ].map(([en = '', ar = '', relation, gender, date_of_birth], index) => ({
    id: index + 1,
    name_i18n: words(en, ar),
    relation,
    gender,
    date_of_birth,
    id_type: 'iqama',
    id_number: `239000000${index}`,
    passport_number: `A1234${index}`,
    id_expiry_date: day(400),
    coverage_percentage: index < 3 ? 100 : 50,
  }));

  return [
    {
      type: 'FlightTicketRequest',
      person: pick(3),
      filedHoursAgo: 50,
      facts: {
        departure_date: day(30),
        return_date: day(44),
        round_trip: true,
        travel_destinations: {
          origin_airport: airport('RUH', 'Riyadh', 'الرياض'),
          destination_airport: airport('COK', 'Kochi', 'كوتشي'),
        },
        policy_details: {
          name_i18n: words('Yearly ticket', 'تذكرة سنوية'),
          policy_status: 'active',
        },
        flight_classes_i18n: words('Economy', 'الدرجة السياحية'),
        no_of_dependents_covered: 4,
        dependents,
        exception_attributes: {},
        contact_info: { email: pick(3).email, phone: { code: '+966', number: pick(3).phone } },
        tasks: [],
      },
    },
    {
      type: 'LetterRequest',
      person: employee,
      filedHoursAgo: 130,
      isGranted: true,
      reason: 'For my bank',
      facts: { letter_type: { name: words('Salary certificate', 'شهادة راتب') } },
    },
    {
      type: 'LoanRequest',
      person: employee,
      filedHoursAgo: 28,
      reason: 'New car',
      facts: {
        loan_type: { name: words('Personal loan', 'سلفة شخصية') },
        amount: 12000,
        number_of_installments: 12,
        monthly_deduction: 1000,
        issue_date: day(20),
        return_date: day(385),
        guarantor_names: [],
        active_loans: [],
        tasks: [],
      },
    },
    {
      type: 'BusinessTripRequest',
      person: pick(1),
      filedHoursAgo: 70,
      reason: 'Trade fair',
      facts: {
        city_name: words('Jeddah', 'جدة'),
        business_trip_city: { name: words('Jeddah', 'جدة') },
        leave_date: day(9),
        return_date: day(11),
        from_date: day(9),
        to_date: day(11),
        number_of_days: 3,
        total_amount: 1800,
        included_additions: [{ text: words('Hotel', 'فندق') }],
        additions: [{ text: words('Hotel', 'فندق') }],
      },
    },
    {
      type: 'ExpenseClaimRequest',
      person: pick(2),
      filedHoursAgo: 33,
      facts: { title: 'Taxi to the airport', total: 86.5 },
    },
    {
      type: 'AssetRequest',
      person: pick(4),
      filedHoursAgo: 15,
      reason: 'Second screen',
      facts: {
        is_asset_clear: false,
        asset_types: [{ id: 1, name_i18n: words('Monitor', 'شاشة') }],
        tasks: [],
      },
    },
    {
      type: 'DocumentRequest',
      person: pick(0),
      filedHoursAgo: 140,
      isGranted: true,
      facts: {
        document_file_type_name: words('Passport', 'جواز سفر'),
        category_i18n: words('Identity', 'هوية'),
      },
    },
    {
      type: 'ResignationRequest',
      person: pick(4),
      filedHoursAgo: 500,
      isViewOnly: true,
      facts: { resignation_reason: words('Further studies', 'إكمال الدراسة'), date: day(40) },
    },
    {
      type: 'DelegationRequest',
      person: manager,
      filedHoursAgo: 60,
      facts: {
        from_date: day(6),
        to_date: day(8),
        delegator: personRecord(director),
        approved_at: null,
      },
    },
    {
      type: 'Request',
      customTypeId: companyOf(world, employee).customKinds[0]?.id ?? 0,
      person: employee,
      filedHoursAgo: 55,
      reason: 'For the trade fair',
      facts: {},
    },
    {
      type: 'ExitReentryVisaRequest',
      person: pick(1),
      filedHoursAgo: 64,
      facts: {
        entry_type: 'Single',
        entry_type_i18n: words('Single', 'مفردة'),
        period: '2',
        apply_date: day(25),
      },
    },
    {
      type: 'AssetClearRequest',
      person: pick(2),
      filedHoursAgo: 76,
      facts: {
        is_asset_clear: true,
        assets: [
          { id: 1, code: 'LT-0042', name: 'Laptop', name_i18n: words('Laptop', 'حاسوب محمول') },
        ],
        tasks: [],
      },
    },
    {
      type: 'InfoChangeRequest',
      person: pick(0),
      filedHoursAgo: 81,
      facts: { changeset: { telephone: '512345678' } },
    },
    {
      type: 'HiringRequest',
      person: manager,
      filedHoursAgo: 95,
      facts: {
        title_en: 'Backend engineer',
        title_ar: 'مهندس خوادم',
        title_i18n: words('Backend engineer', 'مهندس خوادم'),
        no_of_vacancies: 2,
      },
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
        termination_type: 'end_of_contract',
        termination_type_i18n: words('End of contract', 'انتهاء العقد'),
        last_working_day: day(35),
        date: day(35),
      },
    },
    ...['RegularReviewRequest', 'VacationSettlementRequest', 'FinalSettlementRequest'].map(
      (type, index) => ({
        type,
        person: pick(index),
        filedHoursAgo: 150 + index,
        facts: { fund_date: day(14), payrun_month: day(0).slice(0, 7), payrun_amount: 18500 },
      }),
    ),
    ...[null, 501].map((association_id, index) => ({
      type: 'ExpenseReportRequest',
      person: pick(index + 1),
      filedHoursAgo: 40 + index,
      facts: {
        association_id,
        metadata: { title: index ? 'Trade fair in Jeddah' : 'Office supplies', total_amount: 640 },
        total: 640,
      },
    })),
    ...[1, 2, 3].map((number) => ({
      type: 'CashAdvanceRequest',
      person: pick(number),
      filedHoursAgo: 24 * number,
      facts: { association_id: number, metadata: { title: `Cash ${number}` }, total: 100 * number },
    })),
  ];
}
