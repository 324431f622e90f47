/*
 * Keeps a world's announcements in one list, with their comments and reactions nested inside, and
 * turns them into records for one viewer. What a viewer sees of their own state (read or not,
 * their reaction, the id of their copy) is worked out from the shared announcement when a record
 * is built. Ids for announcements, copies, comments and reactions all come from nextId(world), and
 * reactions find their target by id alone, so an announcement and a comment must not share an id.
 * A copy's id is handed out when recipientRecord first runs for a person, and getReceived can find
 * only ids that are already stored.
 */
import { nowText } from './clock.ts';
import { publishedFile, type StoredFile } from './files.ts';
import { getPerson, type Person } from './people.ts';
import { notFound } from './Refusal.ts';
import { nextId, type World, worldState } from './World.ts';
import { timeOf, type Words, words } from './words.ts';

export type ReactionType = 'like' | 'love' | 'celebrate' | 'funny' | 'insightful';

type Reaction = { id: number; personId: number; type: ReactionType };

type AnnouncementComment = {
  id: number;
  authorId: number;
  content: string | Words;
  createdAt: string;
  reactions: Reaction[];
};

export type Announcement = {
  id: number;
  companyId: number;
  /** The announcement that it follows up. */
  parentId: number | null;
  title: Words;
  body: Words;
  priority: 'critical' | 'normal';
  createdAt: string;
  files: StoredFile[];
  allowsComments: boolean;
  /** Per person, the id of the copy of the announcement that they received. */
  recipientIds: Map<number, number>;
  readBy: Set<number>;
  comments: AnnouncementComment[];
  reactions: Reaction[];
};

const getAnnouncements = worldState((): Announcement[] => []);

export function announce(
  world: World,
  facts: Pick<Announcement, 'companyId' | 'title' | 'body'> & Partial<Announcement>,
): Announcement {
  // The facts are spread last, so whatever the caller gives wins over the defaults, even id and
  // createdAt. A key that is present but undefined would also replace its default. An id is drawn
  // from the world even when the facts bring their own.
  const announcement: Announcement = {
    id: nextId(world),
    parentId: null,
    priority: 'normal',
    createdAt: nowText(world),
    files: [],
    allowsComments: true,
    recipientIds: new Map(),
    readBy: new Set(),
    comments: [],
    reactions: [],
    ...facts,
  };
  getAnnouncements(world).push(announcement);
  return announcement;
}

/**
 * Newest first. filter makes a new array, so sorting leaves the stored list in the order of
 * insertion. Dates are compared as text, which is right only while every createdAt has the same
 * format with the larger units first. Announcements with equal times stay in the order in which
 * they were added.
 */
export const announcementsFor = (world: World, person: Person): Announcement[] =>
  getAnnouncements(world)
    .filter(({ companyId }) => companyId === person.companyId)
    .sort((one, other) => other.createdAt.localeCompare(one.createdAt));

export const getAnnouncement = (world: World, id: number): Announcement =>
  getAnnouncements(world).find((announcement) => announcement.id === id) ?? notFound();

const PRIORITIES = { critical: words('Critical', 'عاجل'), normal: words('Normal', 'عادي') };

/**
 * Gives null for a viewer who has not reacted. Taking the first match is enough because react
 * keeps one reaction per person.
 */
const reactionOf = (reactions: Reaction[], { id }: Person) => {
  const reaction = reactions.find(({ personId }) => personId === id);
  return reaction ? { id: reaction.id, reaction_type: reaction.type } : null;
};

export const announcementRecord = (world: World, announcement: Announcement, viewer: Person) => ({
  id: announcement.id,
  title: announcement.title,
  body: announcement.body,
  icon_url: `${world.address}/pictures/announcement.svg`,
  created_at: announcement.createdAt,
  priority_level: announcement.priority,
  priority_level_i18n: PRIORITIES[announcement.priority],
  is_follow_up: announcement.parentId !== null,
  is_read: announcement.readBy.has(viewer.id),
  allow_comment: announcement.allowsComments,
  can_take_action: true,
  comments_count: announcement.comments.length,
  attachments: announcement.files.map((file) => publishedFile(world, file)),
  reaction: reactionOf(announcement.reactions, viewer),
});

/** The id of a person's copy of an announcement, which differs from the announcement's own id. */
function recipientId(world: World, { recipientIds }: Announcement, { id }: Person): number {
  // The first call for a person draws an id and stores it; later calls give the same one. Building
  // a recipient's record therefore writes to the announcement.
  const known = recipientIds.get(id) ?? nextId(world);
  recipientIds.set(id, known);
  return known;
}

export const getReceived = (world: World, id: number, viewer: Person): Announcement =>
  getAnnouncements(world).find(({ recipientIds }) => recipientIds.get(viewer.id) === id) ??
  notFound();

/** An announcement as it reached one person. */
export const recipientRecord = (world: World, announcement: Announcement, viewer: Person) => ({
  id: recipientId(world, announcement, viewer),
  is_read: announcement.readBy.has(viewer.id),
  created_at: announcement.createdAt,
  announcement: announcementRecord(world, announcement, viewer),
});

export const announcementCommentRecord = (
  world: World,
  comment: AnnouncementComment,
  viewer: Person,
) => {
  // The name and picture are read from the author when the record is built; the comment itself
  // stores only the author's id.
  const author = getPerson(world, comment.authorId);
  return {
    id: comment.id,
    content: comment.content,
    display_time: timeOf(comment.createdAt),
    employee: { name: author.name, avatar_thumb: author.avatar },
    reaction: reactionOf(comment.reactions, viewer),
    reactions_count: comment.reactions.length,
  };
};

export function commentOn(
  world: World,
  id: number,
  author: Person,
  content: string | Words,
  createdAt = nowText(world),
) {
  // The id is drawn before the announcement is looked up, so an unknown announcement uses up a
  // number but stores no comment. Comments stand in the order of the calls, even if a caller
  // passes an earlier createdAt.
  const comment = { id: nextId(world), authorId: author.id, content, createdAt, reactions: [] };
  getAnnouncement(world, id).comments.push(comment);
  return comment;
}

/**
 * The list is new, but its elements are the stored objects, so assigning to the reactions of one
 * changes the world.
 */
const reactables = (world: World) =>
  getAnnouncements(world).flatMap((announcement) => [announcement, ...announcement.comments]);

/** A person has one reaction to each thing; a new one replaces it. */
export function react(world: World, id: number, { id: personId }: Person, type: ReactionType) {
  const target = reactables(world).find((candidate) => candidate.id === id) ?? notFound();
  const reaction = { id: nextId(world), personId, type };
  // The replacement has a new id, so the id of the old reaction can no longer be found by
  // changeReaction. If person 5 had a 'like' with id 40 and now sends 'love', 40 is gone and the
  // new reaction stands last.
  target.reactions = [...target.reactions.filter((old) => old.personId !== personId), reaction];
  return { id: reaction.id, reaction_type: type };
}

/**
 * Here id is that of the reaction, not of the announcement or comment that carries it. With a type
 * the reaction changes in place and keeps its id; without one it is removed, and the answer still
 * tells the type that it had.
 */
export function changeReaction(world: World, id: number, type?: ReactionType) {
  for (const target of reactables(world)) {
    const reaction = target.reactions.find((candidate) => candidate.id === id);
    if (!reaction) continue;
    if (type) reaction.type = type;
    else target.reactions = target.reactions.filter((candidate) => candidate !== reaction);
    return { id, reaction_type: reaction.type };
  }
  return notFound();
}
