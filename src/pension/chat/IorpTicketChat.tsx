import { type ReactElement, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { isLusentaBuild } from '@/core/configuration/native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { AboveKeyboard } from '@/platform/input/aboveKeyboard';
import { useKeyboardScroll } from '@/ui/keyboard/useKeyboardScroll';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { Heading } from '@/ui/text/Heading';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView, greyText } from '@/ui/theme';
import type { TicketNote } from '../models/ticketDetail';
import { NoteBubble } from './NoteBubble';
import { ReplyRow } from './ReplyRow';

interface Props {
  /** Rendered above the notes, and scrolls with them. */
  header: ReactElement;
  /** Oldest first. Undefined while loading. */
  notes?: readonly TicketNote[];
  canReply: boolean;
}

/** Notes of the fund and the customer, with the row for a reply. */
export const IorpTicketChat = ({ header, notes, canReply }: Props) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const { renderKeyboardFiller } = useKeyboardScroll();
  const styles = getStyles(isTabletView);

  /**
   * Scrolls to the latest note while the customer replies: when the keyboard opens, and when the reply was
   * added.
   */
  const list = useRef<ScrollViewInstance>(null);
  const isReplying = useRef(false);
  const scrollToLatest = () => {
    if (isReplying.current) list.current?.scrollToEnd();
  };

  return (
    <TouchGuard style={styles.page}>
      <AboveKeyboard>
        <ScrollView
          bounces={false}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={scrollToLatest}
          onLayout={scrollToLatest}
          ref={list}
        >
          {header}
          <Heading style={styles.title}>
            {t(`iorp.iorp_ticket_detail_chat_title_${isLusentaBuild() ? 'lsn' : 'cvn'}`)}
          </Heading>
          {notes?.map((note, index) => (
            <NoteBubble key={index} {...note} />
          ))}
          {notes?.length === 0 && <Text style={greyText}>{t('iorp.iorp_ticket_detail_no_messages')}</Text>}
        </ScrollView>
        {canReply && <ReplyRow onBegin={() => void (isReplying.current = true)} />}
        {renderKeyboardFiller()}
      </AboveKeyboard>
    </TouchGuard>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingBottom, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    page: { backgroundColor: colors.bk3 },
    content: {
      rowGap: spacingNormal,
      padding: paddingCorner,
      paddingBottom: paddingBottom + spacingNormal,
    },
    title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  });
});
