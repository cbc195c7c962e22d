import { type ReactNode, useState } from 'react';
import { KivCard } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { Form } from '@/components/form/Form';
import type { FormEntries } from '@/components/form/formEntries';
import { SubmitButton } from '@/components/form/SubmitButton';
import type { FormOptions } from '@/components/form/useForm';
import { showSnackBar } from '@/components/status/showSnackBar';
import { useDesign } from '@/core/design/DesignContext';
import { pageStack } from '@/core/router/kivRouter';
import { BlocSubject } from '@/core/state/subject';
import styles from '../account.module.css';
import type { Outcome } from '../requests';

interface AccountFormProps<Name extends string> extends Omit<FormOptions<Name>, 'onSubmit'> {
  /** A short title or, with `explains`, a sentence. */
  heading: string;
  explains?: boolean;
  button: string;
  /** Returns undefined if the user cancelled before anything was sent. */
  send: (...form: Parameters<FormOptions<Name>['onSubmit']>) => Promise<Outcome | undefined>;
  /** Called after a success, unless the user has left the page meanwhile. */
  next?: () => unknown;
  /** Rendered below the button. */
  children?: ReactNode;
}

/** The card of every account form: sends it, shows the panel's message and empties its passwords. */
export function AccountForm<Name extends string>(props: AccountFormProps<Name>) {
  const [own] = useState(() => new BlocSubject<FormEntries>({}));
  const { heading, explains, button, send, next, children, entries = own, ...form } = props;
  const { panel } = useDesign();
  const Heading = explains ? 'p' : 'h2';

  const submit: FormOptions<Name>['onSubmit'] = async (values, files) => {
    const page = pageStack.top;
    const outcome = await send(values, files);
    if (outcome?.message) showSnackBar(outcome.message, { lasting: outcome.succeeded });
    if (!outcome?.succeeded) return;
    const passwords = form.fields.filter(({ fieldType }) => fieldType === 'password');
    for (const { name } of passwords) entries.add({ ...entries.value, [name]: '' });
    if (pageStack.top === page) void next?.();
  };

  return (
    <div className={styles.formPage}>
      <KivCard padding={20}>
        <Heading className={styles.heading}>
          <KivText look={explains ? 'text' : 'title'} options={panel}>
            {heading}
          </KivText>
        </Heading>
        <Form {...form} entries={entries} onSubmit={submit}>
          <SubmitButton>{button}</SubmitButton>
          {children}
        </Form>
      </KivCard>
    </div>
  );
}

/** For the long forms, where the invalid field may be out of sight. */
export const reportInvalidForm = () => showSnackBar('لطفا خطاهای فرم را برطرف نمایید');
