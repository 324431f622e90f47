import type { ReactionType } from '@/data/announcements/AnnouncementRecipient';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { TranslationKey } from '@/i18n/i18n';

export type Reaction = { type: ReactionType; label: TranslationKey; icon: string };

/** In the order in which they are offered. */
export const REACTIONS: readonly Reaction[] = [
  { type: 'like', label: 'label.like', icon: IconEnum.ThumbsUp },
  { type: 'love', label: 'label.love', icon: IconEnum.Heart },
  { type: 'celebrate', label: 'label.celebrate', icon: IconEnum.PartyHorn },
  { type: 'funny', label: 'label.funny', icon: IconEnum.FaceSmile },
  { type: 'insightful', label: 'label.insightful', icon: IconEnum.Lightbulb },
];
