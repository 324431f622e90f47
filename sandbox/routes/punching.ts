/*
 * Tells a device where and when its user may punch, takes in the punches, and lets a blocked
 * device ask for access. The punching routes rely on the `viewer` and `company` already set in the
 * context, while the device route finds its viewer from the access token. The account's
 * `deviceBlock` ties them together: the first route reports it and the device route moves it on to
 * `pending_device`.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok, taken } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { dayRecord, placeRecord, runningShift } from '../world/attendanceRecords.ts';
import { parseDay } from '../world/days.ts';
import { currentWindow, punch } from '../world/punches.ts';
import { Misuse, Refusal, refuse } from '../world/Refusal.ts';
import { fileRequest } from '../world/requests/fileRequest.ts';
import type { DeviceRegistrationFacts } from '../world/requests/kinds/deviceRegistration.ts';
import { placesOf, punchingOf } from '../world/schedule.ts';
import { findViewer } from '../world/sessions.ts';
import { words } from '../world/words.ts';

const restriction = z.object({
  date: z.string().regex(/^\d{2}-\d{2}-\d{4}$/),
  template: z.literal('public'),
  device_identifier: z.string(),
});
/**
 * The whole shape is checked, though the handler uses only the employee and company identifiers,
 * the place, the position and `log_type`. The coordinates are text and are passed on as text.
 */
const geofencingLog = z.object({
  device_brand: z.string(),
  device_identifier: z.string(),
  device_version: z.string(),
  employee_identifier: z.string(),
  identifier: z.number(),
  latitude: z.string(),
  longitude: z.string(),
  location_id: z.union([z.number(), z.literal('0')]),
  operating_system: z.literal('android'),
  os_version: z.string(),
  platform: z.enum(['android', 'huawei']),
  serial_number: z.string(),
  timestamp: z.number(),
  timezone: z.number().optional(),
  log_type: z.enum(['break_start', 'break_end']).optional(),
});
const deviceRequest = z.object({
  device_registration_request: z.object({
    device_identifier: z.string(),
    os_version: z.string(),
    platform: z.enum(['android', 'huawei']),
    device_type: z.string(),
  }),
});

export const punchingRoutes = new Hono<ServiceEnv>()
  .get('/attendance/configurations/punch_restriction_policies/employee_punch_restriction', (c) => {
    const { world, viewer } = c.var;
    const day = parseDay(readQuery(c, restriction).date);
    // The schema checks only the pattern of digits, so `99-99-2024` gets as far as `parseDay`,
    // which has to tell whether such a day exists.
    if (!day) throw new Misuse('query.date is no day');
    const punching = punchingOf(world, viewer);
    const record = dayRecord(world, viewer, day, runningShift);
    // People on leave aren't expected to punch, unless they have punched in all the same.
    const isAway = record.is_on_leave && !record.in_punch;
    const places = (ids: number[]) => placesOf(world, viewer, ids).map(placeRecord);
    // The punch-in and punch-out lists stay empty unless the person has separate places, while
    // `locations` is filled from `placeIds` either way. For somebody away, the record goes out as
    // a copy without shifts, and `record` itself stays unchanged.
    return ok(c, {
      punch_restriction_config: {
        key: punching.policy,
        enable_punch_in_out_config: punching.hasSeparatePlaces,
        source_type: punching.source,
        punch_in_locations: places(punching.hasSeparatePlaces ? punching.punchInPlaceIds : []),
        punch_out_locations: places(punching.hasSeparatePlaces ? punching.punchOutPlaceIds : []),
      },
      current_punch_window: currentWindow(world, viewer),
      locations: places(punching.placeIds),
      attendance_records: [isAway ? { ...record, employee_shifts: [] } : record],
      blocked_by_device_binding_policy: viewer.account.deviceBlock !== null,
      block_type: viewer.account.deviceBlock,
    });
  })
  .post('/attendance/geofencing_logs', (c) => {
    const log = readBody(c, geofencingLog);
    const { world, viewer, company } = c.var;
    // The log names its employee and company itself. Both must match the session before `punch`
    // runs, as the punch is recorded for `viewer` whatever the log says.
    if (log.employee_identifier !== viewer.code || log.identifier !== company.id) {
      throw new Misuse('The punch names another employee or company');
    }
    // A `location_id` of 0 or `'0'` stands for no place: `Number` gives 0, which `||` turns into
    // null, while 12 stays 12. Without a `log_type`, `breakAction` is undefined.
    punch(world, viewer, {
      placeId: Number(log.location_id) || null,
      position: { latitude: log.latitude, longitude: log.longitude },
      breakAction: log.log_type,
    });
    return done(c);
  });

/** Not behind `requireSession`, which refuses blocked devices: this is how they ask for access. */
export const deviceRoutes = new Hono<ServiceEnv>().post(
  '/attendance/employees/:id/device_registration_requests',
  (c) => {
    const device = readBody(c, deviceRequest).device_registration_request;
    const viewer = findViewer(c.var.world, c.req.header('access-token') ?? '');
    // One check covers two cases. If no viewer was found, `viewer?.id` is undefined and can't
    // equal the id, and a viewer found by the token may only ask for themselves.
    if (viewer?.id !== readId(c)) throw new Refusal(401, { error: 'Unauthorized' });
    const { account } = viewer;
    // This has to come before the block is changed below. The other way round, a blocked device
    // would be set to `pending_device` and then refused on its first request.
    if (account.deviceBlock === 'pending_device') {
      refuse(
        words('This device waits for approval already.', 'هذا الجهاز بانتظار الموافقة بالفعل.'),
      );
    }
    // Only an existing block moves on to waiting. An account without one stays unblocked, although
    // its request is filed all the same.
    if (account.deviceBlock) account.deviceBlock = 'pending_device';
    fileRequest<DeviceRegistrationFacts>(c.var.world, {
      type: 'DeviceRegistrationRequest',
      person: viewer,
      facts: device,
    });
    return taken(c);
  },
);
