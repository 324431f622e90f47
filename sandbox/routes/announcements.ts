import { Hono } from 'hono';
import { z } from 'zod';
import { paging } from '../service/fields.ts';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import {
  announcementCommentRecord,
  announcementRecord,
  announcementsFor,
  changeReaction,
  getAnnouncement,
  getReceived,
  react,
  recipientRecord,
} from '../world/announcements.ts';
import { paginate } from '../world/paging.ts';

const reactionType = z.enum(['like', 'love', 'celebrate', 'funny', 'insightful']);

export const announcementRoutes = new Hono<ServiceEnv>()
  .get('/hr/announcement_recipients', (c) => {
    const { world, viewer } = c.var;
    const { type, ...asked } = readQuery(
      c,
      paging.extend({ type: z.literal('widget').optional() }),
    );
    // Home's widget sends `type` and gets only what the person hasn't read.
    const announcements = announcementsFor(world, viewer).filter(
      ({ readBy }) => !type || !readBy.has(viewer.id),
    );
    const { items, pagination } = paginate(announcements, asked);
    const announcement_recipients = items.map((item) => recipientRecord(world, item, viewer));
    return ok(c, { announcement_recipients, pagination });
  })
  .get('/hr/announcement_recipients/unread_exists', (c) => {
    const { world, viewer } = c.var;
    const unread_exists = announcementsFor(world, viewer).some(
      ({ readBy }) => !readBy.has(viewer.id),
    );
    return ok(c, { unread_exists });
  })
  .put('/hr/announcement_recipients/mark_as_read', (c) => {
    const { world, viewer } = c.var;
    const id = z.coerce.number().optional();
    const schema = z
      .object({ announcement_id: id, parent_id: id, all: z.literal('true').optional() })
      .refine((query) => Object.values(query).some(Boolean), 'names no announcement');
    const { announcement_id, parent_id, all } = readQuery(c, schema);
    for (const announcement of announcementsFor(world, viewer)) {
      const isThread = [announcement.id, announcement.parentId].includes(parent_id ?? -1);
      if (all || isThread || announcement.id === announcement_id)
        announcement.readBy.add(viewer.id);
    }
    return done(c);
  })
  .get('/hr/announcement_recipients/:id', (c) => {
    const { world, viewer } = c.var;
    const asked = getReceived(world, readId(c), viewer);
    const first = asked.parentId === null ? asked : getAnnouncement(world, asked.parentId);
    const follow_ups = announcementsFor(world, viewer)
      .filter(({ parentId }) => parentId === first.id)
      .map((item) => announcementRecord(world, item, viewer));
    return ok(c, {
      announcement_recipient: {
        ...recipientRecord(world, asked, viewer),
        current_announcement_id: asked.id,
        announcement: { ...announcementRecord(world, first, viewer), follow_ups },
      },
    });
  })
  .get('/comments', (c) => {
    const { world, viewer } = c.var;
    const schema = paging.extend({
      commentable_type: z.literal('Announcement'),
      commentable_id: z.coerce.number(),
    });
    const query = readQuery(c, schema);
    const { comments } = getAnnouncement(world, query.commentable_id);
    const { items, pagination } = paginate(comments, query);
    return ok(c, {
      comments: items.map((comment) => announcementCommentRecord(world, comment, viewer)),
      pagination,
    });
  })
  .post('/common/reactions', (c) => {
    const schema = z.object({
      reactable_type: z.enum(['Comment', 'Announcement']),
      reactable_id: z.number(),
      reaction_type: reactionType,
    });
    const { reactable_id, reaction_type } = readBody(c, schema);
    return ok(c, { reaction: react(c.var.world, reactable_id, c.var.viewer, reaction_type) });
  })
  .put('/common/reactions/:id', (c) => {
    const schema = z.object({ reaction: z.object({ reaction_type: reactionType }) });
    const { reaction_type } = readBody(c, schema).reaction;
    return ok(c, { reaction: changeReaction(c.var.world, readId(c), reaction_type) });
  })
  .delete('/common/reactions/:id', (c) => {
    changeReaction(c.var.world, readId(c));
    return done(c);
  });
