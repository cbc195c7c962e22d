/*
 * Shows the messages of one support ticket, with a reply bar below them. The page, the bar and the
 * list share the ticket's state object: the bar sends replies through it, and the list reads its
 * justReplied flag to decide whether to scroll to the end.
 */
import { useLayoutEffect } from 'react';
import type { PageProps } from '@/core/router/moduleTemplate';
import { useSubject } from '@/core/state/subject';
import { PageStatus } from '@/features/page/PageStatus';
import { Message } from './Message';
import styles from './Message.module.css';
import { ReplyBar } from './ReplyBar';
import type { Commonanswers } from './replies';
import { SupportPage } from './SupportPage';
import { type MessageListState, supportState } from './states';
import { useKeptScroll } from './useKeptScroll';

export default function ConversationPage({ instance, args: [ticketId = ''] }: PageProps) {
  const state = supportState.messageList(instance, ticketId);
  // The bar appears only once a reply has been loaded, so nobody can answer a conversation that
  // isn't on screen yet.
  const isLoaded = useSubject(state.conversation.subject).resData !== undefined;
  return (
    <SupportPage
      title="پشتیبانی"
      hideTitle
      actions={null}
      onRefresh={() => state.conversation.getWithCurrentState()}
      bottomBar={isLoaded && <ReplyBar state={state} />}
      barWhileTyping
    >
      <PageStatus state={state.conversation}>
        {({ ticket }) => <Messages state={state} messages={ticket.commonAnswers} />}
      </PageStatus>
    </SupportPage>
  );
}

function Messages({ state, messages }: { state: MessageListState; messages: Commonanswers[] }) {
  const list = useKeptScroll<HTMLOListElement>(state);
  // A layout effect runs when the new messages are in the DOM but not yet painted, so the scroll
  // aims at the new end.
  useLayoutEffect(() => {
    // With no messages the flag stays set for a later run. Otherwise it is cleared before
    // scrolling, so one reply scrolls once and a later refresh doesn't move the reader.
    if (messages.length === 0 || !state.justReplied) return;
    state.justReplied = false;
    list.current?.scrollIntoView({ block: 'end', behavior: 'smooth' });
  }, [state, messages, list]);
  return (
    <ol ref={list} className={styles.list}>
      {messages.map((message, position) => {
        // Ticket 12's first message gets 12_0, which also names its attachment's download.
        const id = `${state.ticketId}_${position}`;
        return <Message key={id} id={id} message={message} />;
      })}
    </ol>
  );
}
