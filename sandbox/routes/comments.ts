import { Hono } from 'hono';
import { z } from 'zod';
import { readBody } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { announcementCommentRecord, commentOn } from '../world/announcements.ts';
import { storeDataUri } from '../world/files.ts';
import { refuse } from '../world/Refusal.ts';
import { commentRecord } from '../world/requests/requestRecords.ts';
import { addComment, findRequest } from '../world/requests/requestStore.ts';
import { words } from '../world/words.ts';

const requestComment = z.object({
  comment: z.object({
    commentable_id: z.coerce.number(),
    commentable_type: z.string(),
    content: z.string().default(''),
    attachment: z.string().optional(),
    attachment_file_name: z.string().optional(),
  }),
});

const announcementComment = z.object({
  content: z.string().min(1),
  commentable_type: z.literal('Announcement'),
  commentable_id: z.number(),
  announcementRecipientId: z.number(),
});

/** A comment on a request is sent inside a `comment` object, one on an announcement without it. */
export const commentRoutes = new Hono<ServiceEnv>().post('/comments', (c) => {
  const { world, viewer, call } = c.var;
  if (typeof call.body === 'object' && call.body && 'commentable_type' in call.body) {
    const { content, commentable_id } = readBody(c, announcementComment);
    const comment = commentOn(world, commentable_id, viewer, content);
    return ok(c, { comment: announcementCommentRecord(world, comment, viewer) });
  }
  const { comment } = readBody(c, requestComment);
  const { content, attachment, attachment_file_name = 'file' } = comment;
  if (!content.trim() && !attachment) {
    refuse(words('The comment is empty.', 'التعليق فارغ.'));
  }
  const request = findRequest(world, comment.commentable_id);
  const file = attachment ? storeDataUri(world, attachment_file_name, attachment) : null;
  return ok(c, {
    comment: commentRecord(world, addComment(world, request, viewer, content, file)),
  });
});
