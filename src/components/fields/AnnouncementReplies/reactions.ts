/*
 * Fixes which reactions can be chosen, and the label and icon of each, for the panel and for
 * showing the user's own reaction.
 */
import { type ReactionType, ReactionTypeEnum } from '@/data/announcements/announcementEnums';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { TranslationKey } from '@/i18n/i18n';

/**
 * `type` is compared with the lower-cased type from the service, and `label` is a key that is
 * translated only when drawn.
 */
export type Reaction = { type: ReactionType; label: TranslationKey; icon: string };

/** In the order in which they are offered. */
export const REACTIONS: readonly Reaction[] = [
  { type: ReactionTypeEnum.Like, label: 'label.like', icon: IconEnum.ThumbsUp },
  { type: ReactionTypeEnum.Love, label: 'label.love', icon: IconEnum.Heart },
  { type: ReactionTypeEnum.Celebrate, label: 'label.celebrate', icon: IconEnum.PartyHorn },
  { type: ReactionTypeEnum.Funny, label: 'label.funny', icon: IconEnum.FaceSmile },
  { type: ReactionTypeEnum.Insightful, label: 'label.insightful', icon: IconEnum.Lightbulb },
];
