/*
 * Lets a user write a new support ticket. The departments are loaded first, because the form
 * offers them as options. The form works with the names and labels that people read, and on submit
 * these are turned into the id and value that the request carries.
 */
import { KivMainBox } from '@/components/card/KivCard';
import { Form } from '@/components/form/Form';
import type { FormFieldModel } from '@/components/form/formFieldModel';
import { formState } from '@/components/form/formState';
import { SubmitButton } from '@/components/form/SubmitButton';
import { openDialog } from '@/components/overlay/overlays';
import { useDesign } from '@/core/design/DesignContext';
import { pageStack } from '@/core/router/kivRouter';
import type { PageProps } from '@/core/router/moduleTemplate';
import { useLink } from '@/core/router/useLink';
import { PageStatus } from '@/features/page/PageStatus';
import type { Department } from './replies';
import type { AddTicket } from './requests';
import { SupportPage } from './SupportPage';
import { type NewTicketState, supportState } from './states';
import { priorities, priorityOf } from './ticketLooks';

export default function NewTicketPage({ instance, handed }: PageProps) {
  const link = useLink();
  const state = supportState.newTicket(instance);
  // Coming from the list, the list still lies beneath this page, so popping reveals it. Otherwise
  // there may be no list to go back to, so the main page replaces this one and the back button
  // doesn't return to the form.
  const showList = () =>
    handed === 'fromList' ? pageStack.pop() : link('this/main', { pushReplacement: true });
  return (
    <SupportPage title="ایجاد تیکت جدید">
      <PageStatus state={state.departments}>
        {({ department }) => <TicketForm state={state} departments={department} next={showList} />}
      </PageStatus>
    </SupportPage>
  );
}

function fieldsOf(departments: Department[]): FormFieldModel<keyof AddTicket>[] {
  // The first option is preselected; without options the value is undefined. The const assertion
  // keeps fieldType as the literal selector instead of a plain string, so the spread still fits
  // FormFieldModel.
  const oneOf = (fieldOptions: string[]) =>
    ({ fieldType: 'selector', fillType: true, fieldOptions, value: fieldOptions[0] }) as const;
  // Each name must be a key of AddTicket, since the typed values are passed on under these names.
  return [
    {
      name: 'department_id',
      label: 'دپارتمان',
      emptyText: 'لطفا خطا های فرم را برطرف کنید',
      ...oneOf(departments.map(({ name }) => name)),
    },
    { name: 'priority', label: 'اولویت', ...oneOf(priorities.map(({ label }) => label)) },
    { name: 'title', label: 'موضوع', fieldType: 'text', fillType: true, autoComplete: 'off' },
    { name: 'text', label: 'پیام', fieldType: 'textarea', fillType: true },
  ];
}

interface TicketFormProps {
  state: NewTicketState;
  departments: Department[];
  next: () => void;
}

function TicketForm({ state, departments, next }: TicketFormProps) {
  const design = useDesign();
  // Here typed holds what the selectors show, not what the panel expects. With a department of id
  // 3 named Sales, choosing Sales sends 3. A name that matches no department gives an empty id.
  const send = (typed: AddTicket) => {
    const department_id = departments.find(({ name }) => name === typed.department_id)?.id ?? '';
    // The typed values are spread first, so that the translated department and priority replace
    // the labels.
    return state.save({ ...typed, department_id, priority: priorityOf(typed.priority).value });
  };
  return (
    <KivMainBox padding={24}>
      <Form
        state={formState('ایجاد تیکت جدید')}
        fields={fieldsOf(departments)}
        onSubmit={send}
        confirm={(message) => openDialog(design, { message, buttons: ['بستن'] })}
        next={next}
      >
        <SubmitButton>ارسال</SubmitButton>
      </Form>
    </KivMainBox>
  );
}
