/*
 * Lists the support tickets, each opening its conversation, and offers users a button for a new
 * one. The page takes its list from the shared support state, which also remembers the scroll
 * position. Priorities and statuses arrive as text and are turned into labels, colours and icons
 * by the lookups in ticketLooks.
 */
import { KivButton } from '@/components/button/KivButton';
import { KivLabelCard } from '@/components/card/KivLabelCard';
import { KivIcon } from '@/components/image/KivIcon';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { ReachEnd } from '@/components/status/ReachEnd';
import { useDesign, useTextColor } from '@/core/design/DesignContext';
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import { useUser } from '@/core/session/user';
import { PageCenter, PageStatus } from '@/features/page/PageStatus';
import { usePreparedPages } from '@/features/page/usePreparedPages';
import type { Tickets } from './replies';
import { SupportPage } from './SupportPage';
import { supportState, type TicketListState } from './states';
import styles from './TicketListPage.module.css';
import { priorityOf, statusOf } from './ticketLooks';
import { useKeptScroll } from './useKeptScroll';

/**
 * The two pages that can be opened from here. The names have to match those in the links below.
 */
const nextPages = ['message_list', 'new_ticket'];

export default function TicketListPage({ instance }: PageProps) {
  usePreparedPages(instance, nextPages);
  const state = supportState.list(instance);
  // A reply without tickets is drawn here as a message with a retry button, since an empty list
  // alone would leave the page blank.
  return (
    <SupportPage
      title="پشتیبانی "
      onRefresh={() => state.tickets.getWithCurrentState()}
      floatingButton={<NewTicketButton />}
    >
      <PageStatus state={state.tickets}>
        {({ tickets }) =>
          tickets.length > 0 ? (
            <TicketList state={state} tickets={tickets} />
          ) : (
            <PageCenter>
              <KivErrorWithImage message="تیکتی وجود ندارد" onRetry={() => void state.reload()} />
            </PageCenter>
          )
        }
      </PageStatus>
    </SupportPage>
  );
}

/** Operators answer tickets but don't open them. */
function NewTicketButton() {
  const link = useLink();
  // Both hooks run before this return can be taken, so their order is the same on every render.
  if (useUser().userOrOperator !== 'user') return null;
  // The argument tells the new ticket page that this list lies beneath it, so it pops back instead
  // of opening another list.
  const open = () => link('this/new_ticket', { arguments: 'fromList' });
  return <KivButton onTap={open}>ایجاد تیکت جدید</KivButton>;
}

function TicketList({ state, tickets }: { state: TicketListState; tickets: Tickets[] }) {
  // The ref belongs on this element, which holds all cards and the end marker. Calling the hook
  // inside the JSX is fine because nothing returns before it.
  return (
    <div ref={useKeptScroll<HTMLDivElement>(state)} className={styles.list}>
      {tickets.map((ticket) => (
        <TicketCard key={ticket.id} ticket={ticket} />
      ))}
      <ReachEnd controller={state.tickets} />
    </div>
  );
}

function TicketCard({ ticket }: { ticket: Tickets }) {
  const link = useLink();
  // The new ticket form uses the same lookup with a label, so a change to it affects both
  // directions.
  const priority = priorityOf(ticket.priority);
  return (
    <KivLabelCard
      title={ticket.title}
      date={ticket.date}
      label={priority.label}
      labelColor={priority.color}
      icon={<StatusIcon status={ticket.status} />}
      onTap={() => link(routeOf('this', 'message_list', ticket.id))}
    />
  );
}

function StatusIcon({ status }: { status: string }) {
  const { card } = useDesign();
  // Whatever the look holds besides its label and colour goes to KivIcon as props, so a field
  // added there reaches the icon too.
  const { label, color, ...icon } = statusOf(status);
  // The icon has no visible text, so the role and label let a screen reader announce the status.
  return (
    <span role="img" aria-label={label} style={{ color: useTextColor(color) }}>
      <KivIcon {...icon} size={card.iconSize} />
    </span>
  );
}
