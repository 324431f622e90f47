import { Hono } from 'hono';
import { z } from 'zod';
import { readBody } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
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

export const commentRoutes = new Hono<ServiceEnv>().post('/comments', (c) => {
  const { world, viewer } = c.var;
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
