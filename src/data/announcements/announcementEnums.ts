export const AnnouncementPriority = { Critical: 'critical', Normal: 'normal' } as const;
export type PriorityLevel = (typeof AnnouncementPriority)[keyof typeof AnnouncementPriority];

/** In the order in which they are offered. */
export const ReactionTypeEnum = {
  Like: 'like',
  Love: 'love',
  Celebrate: 'celebrate',
  Funny: 'funny',
  Insightful: 'insightful',
} as const;
export type ReactionType = (typeof ReactionTypeEnum)[keyof typeof ReactionTypeEnum];

/** Record types, as requests for reactions and comments name them. */
export const ReactableTypeEnum = { Comment: 'Comment', Announcement: 'Announcement' } as const;
