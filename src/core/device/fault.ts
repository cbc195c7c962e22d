const causes = {
  connection: 'ارتباط با اینترنت قطع شد.',
  server: 'سرور پاسخ درستی نداد.',
  space: 'حافظه‌ی دستگاه پر است.',
  permission: 'اجازه‌ی دسترسی به حافظه داده نشده است.',
};

export type FaultKind = keyof typeof causes;

/** A failed device operation. `kind` selects the text for the user; `message` is for the log. */
export class Fault extends Error {
  constructor(
    readonly kind: FaultKind,
    message: string,
  ) {
    super(message);
  }
}

/** Appends the cause to a message for the user, if it is known. */
export function faultText(message: string, error: unknown): string {
  const kind = error instanceof Fault ? error.kind : kindOf(error);
  return kind ? `${message} ${causes[kind]}` : message;
}

/** Classifies the browser's built-in errors. */
function kindOf(error: unknown): FaultKind | undefined {
  if (error instanceof DOMException && error.name === 'QuotaExceededError') return 'space';
  return error instanceof TypeError ? 'connection' : undefined;
}
