import { expect, test } from 'vitest';
import { getExitReentryVisaForm } from './exitReentryVisaForm';

test('unchanged days are sent as the form shows them, newly picked ones as YYYY-MM-DD', () => {
  const stored = {
    entry_type: 'Single',
    period: 3,
    apply_date: '2026-03-05',
    require_ticket: true,
    ticket_info: { leaving_date: '2026-04-01', returning_date: '2026-04-09' },
  };
  const form = getExitReentryVisaForm(stored);
  const values = { ...form.empty, ...form.takeOver(stored), reason: '', kept: null, picked: [] };
  const body = form.getBody({ ...values, returning: '2026-04-12' }, undefined);
  expect(body.exit_reentry_visa_request).toMatchObject({
    apply_date: '05 March, 2026',
    ticket_info_attributes: { leaving_date: '01 April, 2026', returning_date: '2026-04-12' },
  });
});
