import type { ReactNode } from 'react';
import { KivCard } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { Form } from '@/components/form/Form';
import { formState } from '@/components/form/formState';
import { SubmitButton } from '@/components/form/SubmitButton';
import type { FormOptions } from '@/components/form/useForm';
import { showSnackBar } from '@/components/status/showSnackBar';
import { useDesign } from '@/core/design/DesignContext';
import styles from '../account.module.css';

interface AccountFormProps<Name extends string> extends Omit<FormOptions<Name>, 'state'> {
  /** A short title or, with `explains`, a sentence. */
  heading: string;
  explains?: boolean;
  button: string;
  /** Rendered below the button. */
  children?: ReactNode;
}

/** The card of every account form. */
export function AccountForm<Name extends string>(props: AccountFormProps<Name>) {
  const { heading, explains, button, children, ...form } = props;
  const { panel } = useDesign();
  const Heading = explains ? 'p' : 'h2';
  return (
    <div className={styles.formPage}>
      <KivCard padding={20}>
        <Heading className={styles.heading}>
          <KivText look={explains ? 'text' : 'title'} options={panel}>
            {heading}
          </KivText>
        </Heading>
        <Form {...form} state={formState(explains ? button : heading)}>
          <SubmitButton>{button}</SubmitButton>
          {children}
        </Form>
      </KivCard>
    </div>
  );
}

/** For the long forms, where the invalid field may be out of sight. */
export const reportInvalidForm = () => showSnackBar('لطفا خطاهای فرم را برطرف نمایید');
