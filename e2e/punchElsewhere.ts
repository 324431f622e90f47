import type { JourneyWorld, Role } from './world.ts';

/** Records a punch for this person from another device. */
export async function punchElsewhere(world: JourneyWorld, role: Role) {
  const { token, slug, call } = await world.openSession(role);
  const { employee } = (await call(`/sessions/employee?slug=${slug}`, { token })) as {
    employee: { code: string; organization: { id: number } };
  };
  const body = {
    device_brand: 'Other',
    device_identifier: 'other',
    device_version: 'Other',
    employee_identifier: employee.code,
    identifier: employee.organization.id,
    latitude: '24.7136',
    longitude: '46.6753',
    location_id: '0',
    operating_system: 'android',
    os_version: '16',
    platform: 'android',
    serial_number: 'other',
    timestamp: Date.now(),
  };
  await call(`/attendance/geofencing_logs?slug=${slug}`, { token, body });
}
