/*
 * Works out what clients see of a pay run: one employee's settlement, the company's totals, the
 * remarks and the length of service. Nothing about a run is stored here. Its number leads through
 * `requestOf` to the request that carries it, which supplies the type or the person for the rest,
 * so a number without such a request ends in `notFound` first. Salaries and the world's own day
 * feed the amounts and dates, so answers change along with them.
 */
import { today } from './attendance.ts';
import { addDays } from './days.ts';
import { fileUrl, storeFile } from './files.ts';
import { makePdf } from './pdf.ts';
import { colleaguesOf, companyOf, getPerson, type Person } from './people.ts';
import { personRecord } from './personRecord.ts';
import { notFound } from './Refusal.ts';
import type { PayrunFacts } from './requests/kinds/payruns.ts';
import { listRequests } from './requests/requestStore.ts';
import type { ServiceRequest } from './requests/ServiceRequest.ts';
import { salaryOf } from './salaries.ts';
import type { World } from './World.ts';
import { words } from './words.ts';

/** The request that has to be approved for a pay run. */
const requestOf = (world: World, payrunId: number) =>
  (listRequests(world) as readonly ServiceRequest<Partial<PayrunFacts>>[]).find(
    ({ type, facts }) =>
      /(Review|Settlement)Request$/.test(type) && facts.association_id === payrunId,
  ) ?? notFound();

/**
 * Rounds to hundredths, so that dividing a salary by 30 leaves no long fraction, and wraps the
 * transaction in a list; without details that list holds one empty object.
 */
const part = (total_amount: number, transaction: object = {}) => ({
  total_amount: Math.round(total_amount * 100) / 100,
  transactions: [transaction],
});

/** What one employee is paid in a run. */
export function settlementOf(world: World, payrunId: number, person: Person) {
  const { type } = requestOf(world, payrunId);
  const { basic, total, currency } = salaryOf(world, person);
  const day = (count: number) => addDays(today(world), count);
  // Both day ranges include their first and last day: 2 to 13 makes 12 days, 14 to 34 makes 21. A
  // monthly total of 9,000 turns them into 3,600 and 6,300.
  const breakdown = {
    eos_earnings: part(total / 2),
    eos_settlement: part(basic * 3, {
      leaving_reason: [{ text: '' }, { text: words('End of contract', 'انتهاء العقد') }],
    }),
    leave_settlement: part(basic / 4),
    loan_settlements: part(0),
    working_days: part((total / 30) * 12, { days: 12, from: day(2), to: day(13) }),
    vacation_days: part((total / 30) * 21, { days: 21, from: day(14), to: day(34) }),
  };
  // The breakdown carries six parts for either type, but the net counts just the ones chosen here.
  // With a total of 9,000 and a basic of 6,000, a final settlement adds 4,500, 18,000 and 1,500,
  // then 350 less 125, which gives 24,225.
  const paid =
    type === 'FinalSettlementRequest'
      ? [breakdown.eos_earnings, breakdown.eos_settlement, breakdown.leave_settlement]
      : [breakdown.working_days, breakdown.vacation_days];
  const [additions_total, deductions_total] = [350, 125];
  return {
    currency: { code: currency },
    net_salary:
      paid.reduce((sum, { total_amount }) => sum + total_amount, 0) +
      additions_total -
      deductions_total,
    additions_total,
    deductions_total,
    earnings: { breakdown },
  };
}

/** What somebody's company pays its people in a month. */
export const payrollOf = (world: World, person: Person): number =>
  colleaguesOf(world, person).reduce((sum, each) => sum + salaryOf(world, each).total, 0);

/** A run for the whole company. */
export function payrunSummary(world: World, payrunId: number) {
  const person = getPerson(world, requestOf(world, payrunId).personId);
  const earnings = payrollOf(world, person);
  // Net salaries and deductions split the earnings nine to one: 100,000 gives 90,000 and 10,000.
  // Additions and outsourcing are fixed sums outside that split.
  return {
    currency: { code: companyOf(world, person).currency.code },
    summary: {
      totals: {
        total_earnings: earnings,
        total_net_salaries: earnings * 0.9,
        total_additions: 6420,
        total_deductions: earnings * 0.1,
        outsourcing_costs: 12_500,
      },
    },
  };
}

export function remarksOn(world: World, payrunId: number) {
  const author = colleaguesOf(world, getPerson(world, requestOf(world, payrunId).personId)).find(
    ({ isSuperAdmin }) => isSuperAdmin,
  );
  // Leaves before `storeFile`, so a company without a super admin gets no document that nothing
  // refers to.
  if (!author) return [];
  const file = storeFile(world, 'Clearance.pdf', 'application/pdf', makePdf(['Clearance']));
  return [
    {
      avatar_thumb: personRecord(author).avatar_thumb,
      added_by_name: author.name,
      reason: words(
        'The laptop was returned, so nothing is deducted for it.',
        'تمت إعادة الحاسب المحمول، لذلك لا يوجد خصم مقابله.',
      ),
      attachment: { document: fileUrl(world, file) },
    },
  ];
}

export function endOfServiceOf(world: World, payrunId: number) {
  const { joiningDate } = getPerson(world, requestOf(world, payrunId).personId);
  const notice_end_date = addDays(today(world), 20);
  // Divides by an average month of about 30.44 days and drops the rest: 1,000 days make 32 months,
  // shown as 2 years and 8 months.
  const months = Math.floor(
    (Date.parse(notice_end_date) - Date.parse(joiningDate)) / 2_629_746_000,
  );
  return {
    joining_date: joiningDate,
    notice_end_date,
    total_service_experience: { years: Math.floor(months / 12), months: months % 12, days: 4 },
  };
}
