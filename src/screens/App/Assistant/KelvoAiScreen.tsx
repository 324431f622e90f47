/*
 * Puts the assistant's chat together from its messages, the input, the info sheet and the sheet
 * that asks before leaving. A single hook holds the conversation, and the children report
 * questions, languages and ratings back to it through callbacks. The screen itself keeps only
 * which of the two sheets is open. Leaving normally goes through the question, where ending the
 * chat saves it before navigating back.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBar } from '@/components/frames/ScreenLayout/TopBar';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { toastFailure } from '@/components/messages/toastFailure';
import { NoticeSheet } from '@/components/sheets/NoticeSheet/NoticeSheet';
import { useBackHandler } from '@/components/sheets/useBackHandler';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAssistantChat } from '@/data/assistant/useAssistantChat';
import { Button } from '@/design-system/Button/Button';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { ClientMessageComponent } from './ClientMessageComponent';
import { FooterComponent } from './FooterComponent';
import { KelvoAiInfoSheet } from './KelvoAiInfoSheet';
import { KelvoAiResponseComponent } from './KelvoAiResponseComponent';

/** The chat with the company's assistant. */
export default function KelvoAiScreen({ route }: ScreenProps<'KelvoAiScreen'>) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  // Called once here and handed down in parts, so that messages, input and trouble state belong to
  // the same conversation.
  const chat = useAssistantChat();
  // Needed to scroll to the end whenever the content changes its size, for example when a long
  // answer takes the place of the loading dots.
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Opens the question about ending the chat. Nothing is saved or left until one of its buttons is
  // pressed.
  const [isLeaving, setIsLeaving] = useState(false);
  // One value for both forms of the info sheet, so they can't be open together: 'welcome' gives
  // the greeting, 'more' the help, undefined closes it. The route parameter counts for the first
  // render only, so closing the greeting is final for this visit.
  const [info, setInfo] = useState<'welcome' | 'more' | undefined>(
    route.params?.isFirstSession ? 'welcome' : undefined,
  );
  // Returning true marks the back press as handled, so the screen stays and the question opens
  // instead.
  useBackHandler(() => {
    setIsLeaving(true);
    return true;
  });

  // During trouble the arrow goes back at once, while otherwise it asks first. The chat is then
  // hidden by its style and the notice with the reload button takes its place. Messages are keyed
  // by their index, so local state such as a chosen language belongs to a position: adding
  // messages at the end keeps it right, but inserting or removing earlier ones would move it to
  // another message.
  return (
    <ScreenLayout
      topBarElement={
        <TopBar
          hideBackButton
          labelElement={
            <View style={styles.title}>
              <TopBarButton
                icon={IconEnum.ArrowLeft}
                flipIconLeadingForRTL
                accessibilityLabel={t('back')}
                onPress={() => (chat.hasTrouble ? goBack() : setIsLeaving(true))}
              />
              <Typography variant="titleMedium">{t('label.kelvoai')}</Typography>
            </View>
          }
        >
          <TopBarButton
            icon={IconEnum.CircleInfo}
            accessibilityLabel={t('communication.how_kelvoai_works')}
            onPress={() => setInfo('more')}
          />
        </TopBar>
      }
    >
      {chat.hasTrouble ? (
        <Empty
          avatarIcon={IconEnum.LinkSlash}
          title={t('empty_state.kelvoai_is_having_a_trouble_loading')}
          description={t('communication.reload_kelvoai').replaceAll('\n', ' ')}
          primaryActionText={t('label.reload')}
          onPrimaryActionPress={chat.reload}
        />
      ) : null}
      {/* Hidden and not unmounted during an error, so that the typed text isn't lost. */}
      <View style={chat.hasTrouble ? styles.hidden : layoutSharedStyles.flex}>
        <ScrollView
          ref={list}
          bounces={false}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
          contentContainerStyle={styles.chat}
        >
          <Typography variant="labelSmall" appearance="secondary" align="center">
            {chat.startedAt}
          </Typography>
          {chat.messages.map((entry, index) =>
            entry.type === 'client' ? (
              <ClientMessageComponent
                key={index}
                entry={entry}
                onChooseLanguage={chat.chooseLanguage}
              />
            ) : (
              <KelvoAiResponseComponent
                key={index}
                entry={entry}
                onRate={(value) => chat.rate(entry.messageId, value, toastFailure)}
              />
            ),
          )}
        </ScrollView>
        <FooterComponent
          isOpen={chat.isOpen}
          isInputDisabled={chat.isInputDisabled}
          sendMessage={chat.sendMessage}
        />
      </View>
      <KelvoAiInfoSheet
        isVisible={info !== undefined}
        isWelcome={info === 'welcome'}
        onClose={() => setInfo(undefined)}
      />
      <NoticeSheet
        visible={isLeaving}
        icon={IconEnum.TriangleExclamation}
        color="yellow"
        title={t('label.end_this_chat')}
        body={t('description.24hr_chat_storage')}
        isClosable={false}
        hasCross
        onDismiss={() => setIsLeaving(false)}
      >
        <Button text={t('label.continue_chat')} onPress={() => setIsLeaving(false)} />
        <Button
          variant="secondary"
          text={t('label.end')}
          onPress={() => {
            // Saving is started before the navigation, while the screen and its chat are still
            // there. Nothing waits for a result, so the person leaves at once. The other button
            // and the cross only close the sheet and keep the chat going.
            chat.save();
            goBack();
          }}
        />
      </NoticeSheet>
    </ScreenLayout>
  );
}

/**
 * `hidden` removes the chat from the layout but keeps it mounted, together with the draft in the
 * footer. `flexGrow` lets a short chat fill the height of the scroll view, while a long one still
 * grows beyond it.
 */
const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  hidden: { display: 'none' },
  chat: { flexGrow: 1, gap: 16, padding: layoutPadding },
});
