import type { FormFieldModel } from '@/components/form/formFieldModel';
import type { ProfileResData } from './userProfile';

/**
 * The questions of the registration and the profile, named by their ids on the panel. An order in a
 * shop that requires a login sends each answer under its `label`: new wording changes the request.
 */
export const questions: FormFieldModel[] = [
  {
    name: '61f6c14257e9d94338522fc6',
    label: 'جنسیت',
    fieldType: 'selector',
    fillType: true,
    fieldOptions: ['مرد', 'زن', 'ترجیح میدهم نگویم '],
  },
  { name: '61f6c14257e9d94338522fc7', label: 'گروه مورد علاقه در کی پاپ', fieldType: 'text' },
  { name: '61f6c14257e9d94338522fc8', label: 'درامای مورد علاقه', fieldType: 'text' },
  {
    name: '61f6c14257e9d94338522fc9',
    label: 'چگونه با اپلیکیشن نارویل آشنا شدید؟',
    fieldType: 'textarea',
    fillType: true,
  },
];

/** Returns the values as the panel takes them: a choice as the position of its option. */
export function withPositions(values: Record<string, string>): Record<string, string> {
  const sent = { ...values };
  for (const { name, fieldOptions = [] } of questions) {
    const position = fieldOptions.indexOf(values[name] ?? '');
    if (position >= 0) sent[name] = String(position);
  }
  return sent;
}

/** Returns the questions with the profile's answers as their initial values. */
export function answeredQuestions({ inputs }: Pick<ProfileResData, 'inputs'>): FormFieldModel[] {
  return questions.map((question) => {
    const answer = inputs.findLast(({ id }) => id === question.name)?.answer ?? '';
    // A choice may come back as it was sent, as the position of its option.
    const chosen = question.fieldOptions?.find((_, position) => String(position) === answer);
    return { ...question, value: chosen ?? answer };
  });
}
