/*
 * Lets the signed-in user write a comment, beside their own picture, and send it. `useNewComment`
 * owns the text, the sending and the busy state; this component only adds whether the field has
 * focus, for its border. While a comment is being sent, the field can't be edited and a loader
 * takes the place of the button.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import {
  type NewCommentProps,
  useNewComment,
} from '@/components/fields/AnnouncementReplies/useNewComment';
import { Loader } from '@/components/messages/Loader/Loader';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { paperPlaneTilt } from '@/design-system/images/glyphs/documents';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';
import { textAlign } from '@/platform/direction/textAlign';
import { Pressable } from '@/platform/pressable';

/**
 * `autoFocus` is for the field alone. The rest is handed to `useNewComment` as it is.
 */
type Props = NewCommentProps & { autoFocus: boolean };

/** The field for a new comment on an announcement. */
export function CommentInput({ autoFocus, ...props }: Props) {
  const { t } = useTranslation();
  const { textRegular14GrayModern800 } = TextStyles(useAppContext().theme);
  // Selects just the picture, which is undefined while there is no user.
  const picture = useCurrentUser((user) => user?.avatar_thumb);
  const { text, setText, isBusy, send } = useNewComment(props);
  const [isFocused, setIsFocused] = useState(false);
  // The trimmed text decides whether the button works: three spaces count as empty and leave it
  // faded and disabled, while " hi " enables it. `send` is wrapped so that it isn't given the
  // press event as an argument. The paper plane points in the reading direction, so it is mirrored
  // for right-to-left languages.
  return (
    <View style={styles.row}>
      <UserAvatar url={picture} style={styles.avatar} />
      <TextInput
        autoFocus={autoFocus}
        multiline
        rows={1}
        value={text}
        readOnly={isBusy}
        placeholder={t('label.add_new_comment')}
        placeholderTextColor={appColors.GRAY500}
        aria-label={t('label.add_new_comment')}
        onChangeText={setText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[textRegular14GrayModern800, styles.field, isFocused && styles.focused]}
      />
      {isBusy ? (
        <View style={styles.send}>
          <Loader size={24} />
        </View>
      ) : (
        <Pressable
          role="button"
          aria-label={t('send')}
          disabled={!text.trim()}
          onPress={() => send()}
          style={({ pressed }) => [styles.send, (!text.trim() || pressed) && styles.faded]}
        >
          <IconCreator
            Icon={paperPlaneTilt}
            size={22}
            color={appColors.PRIMARY600}
            style={direction.isRTL && layoutSharedStyles.flipX}
          />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The loader and the button share `send`, 44 by 44, so the field keeps its width when one replaces
 * the other. The field grows with its text from 44 to 120. Focus changes the colour of the border
 * but not its width, and the ring is a shadow, which takes no room, so nothing moves.
 * `outlineWidth` removes the browser's own outline on the web.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: { width: 24, height: 24, borderRadius: 12 },
  field: {
    flex: 1,
    minHeight: 44,
    maxHeight: 120,
    paddingHorizontal: 12,
    paddingVertical: 11,
    borderRadius: 8,
    borderWidth: 1.5,
    borderColor: appColors.borderLightest,
    backgroundColor: appColors.WHITE,
    textAlign: textAlign.start,
  },
  focused: {
    borderColor: appColors.PRIMARY600,
    boxShadow: `0px 0px 0px 3px ${appColors.PRIMARY100}`,
    outlineWidth: 0,
  },
  send: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: appColors.PRIMARY50,
  },
  faded: { opacity: 0.4 },
});
