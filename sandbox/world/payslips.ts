import { today } from './attendance.ts';
import { makePdf } from './pdf.ts';
import type { Person } from './people.ts';
import { notFound } from './Refusal.ts';
import type { World } from './World.ts';

/** The last twelve months that were paid, newest first; a payslip's number is its month, such as 202603. */
export function payslipIdsOf(world: World): number[] {
  const [year = 0, month = 1] = today(world).split('-').map(Number);
  return Array.from({ length: 12 }, (_, index) => {
    const months = year * 12 + month - 2 - index;
    return Math.floor(months / 12) * 100 + (months % 12) + 1;
  });
}

export function payslipPdf(world: World, person: Person, id: number): Buffer {
  if (!payslipIdsOf(world).includes(id)) notFound();
  const month = `${Math.floor(id / 100)}-${String(id % 100).padStart(2, '0')}`;
  return makePdf([
    `Payslip ${month}`,
    person.name.en,
    `Employee ${person.code}`,
    'Net SAR 12,400.00',
  ]);
}
