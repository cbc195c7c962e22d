/**
 * Pairs the page names with their views; calling `view` imports that page's code.
 */
export const supportPages = {
  main: { args: 0, view: () => import('./TicketListPage') },
  new_ticket: { args: 0, view: () => import('./NewTicketPage') },
  message_list: { args: 1, view: () => import('./ConversationPage') },
};
