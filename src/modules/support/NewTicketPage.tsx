import { KivMainBox } from '@/components/card/KivCard';
import { Form } from '@/components/form/Form';
import type { FormFieldModel } from '@/components/form/formFieldModel';
import { SubmitButton } from '@/components/form/SubmitButton';
import { openDialog } from '@/components/overlay/overlays';
import { showSnackBar } from '@/components/status/showSnackBar';
import { useDesign } from '@/core/design/DesignContext';
import { pageStack } from '@/core/router/kivRouter';
import type { PageProps } from '@/core/router/moduleTemplate';
import { useLink } from '@/core/router/useLink';
import { PageStatus } from '@/features/page/PageStatus';
import type { Department } from './replies';
import { SupportPage } from './SupportPage';
import { type NewTicketState, supportState } from './states';
import { priorities, priorityOf } from './ticketLooks';

export default function NewTicketPage({ instance, handed }: PageProps) {
  const link = useLink();
  const state = supportState.newTicket(instance);
  const showList = () =>
    handed === 'fromList' ? pageStack.pop() : link('this/main', { pushReplacement: true });
  return (
    <SupportPage title="ایجاد تیکت جدید">
      <PageStatus state={state.departments}>
        {({ department }) => (
          <TicketForm state={state} departments={department} onDone={showList} />
        )}
      </PageStatus>
    </SupportPage>
  );
}

type FieldName = 'department' | 'priority_text' | 'title' | 'text';

function fieldsOf(departments: Department[]): FormFieldModel<FieldName>[] {
  const oneOf = (fieldOptions: string[]) =>
    ({ fieldType: 'selector', fillType: true, fieldOptions, value: fieldOptions[0] }) as const;
  return [
    {
      name: 'department',
      label: 'دپارتمان',
      emptyText: 'لطفا خطا های فرم را برطرف کنید',
      ...oneOf(departments.map(({ name }) => name)),
    },
    { name: 'priority_text', label: 'اولویت', ...oneOf(priorities.map(({ label }) => label)) },
    { name: 'title', label: 'موضوع', fieldType: 'text', fillType: true, autoComplete: 'off' },
    { name: 'text', label: 'پیام', fieldType: 'textarea', fillType: true },
  ];
}

interface TicketFormProps {
  state: NewTicketState;
  departments: Department[];
  /** Called when the confirmation has closed, unless the user has left the page. */
  onDone: () => void;
}

function TicketForm({ state, departments, onDone }: TicketFormProps) {
  const design = useDesign();
  const send = async ({ department, priority_text, title, text }: Record<FieldName, string>) => {
    const page = pageStack.top;
    const department_id = departments.find(({ name }) => name === department)?.id ?? '';
    const priority = priorityOf(priority_text).value;
    const result = await state.save({ department_id, title, text, priority });
    if (!result) return;
    if (!result.accepted) return showSnackBar(result.message);
    await openDialog(design, { message: result.message, buttons: ['بستن'] });
    if (pageStack.top === page) onDone();
  };
  return (
    <KivMainBox padding={24}>
      <Form fields={fieldsOf(departments)} entries={state.draft} onSubmit={send}>
        <SubmitButton>ارسال</SubmitButton>
      </Form>
    </KivMainBox>
  );
}
