const causes = {
  connection: 'ارتباط با اینترنت قطع شد.',
  server: 'سرور پاسخ درستی نداد.',
  space: 'حافظه‌ی دستگاه پر است.',
  permission: 'اجازه‌ی دسترسی به حافظه داده نشده است.',
};

export type FaultKind = keyof typeof causes;

/** Why something that was asked of the device ended: the kind is for the user, the message for the log. */
export class Fault extends Error {
  constructor(
    readonly kind: FaultKind,
    message: string,
  ) {
    super(message);
  }
}

/** The message for the user, followed by the cause where we know it. */
export function faultText(message: string, error: unknown): string {
  const kind = error instanceof Fault ? error.kind : kindOf(error);
  return kind ? `${message} ${causes[kind]}` : message;
}

/** What the browser's own errors mean. */
function kindOf(error: unknown): FaultKind | undefined {
  if (error instanceof DOMException && error.name === 'QuotaExceededError') return 'space';
  return error instanceof TypeError ? 'connection' : undefined;
}
