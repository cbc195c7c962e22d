/*
 * Gives a ticket's priority and status the label and colour to show, and a status its icon too.
 * Each lookup scans a short list and falls back to a record that is also in that list, so any
 * string yields a look.
 */
import {
  faCheck,
  faEnvelope,
  faEnvelopeOpen,
  faExclamation,
  faUserPlus,
} from '@fortawesome/free-solid-svg-icons';

/**
 * The bytes are alpha, red, green and blue: 0xff49af5c is opaque, with red 0x49.
 */
const green = 0xff49af5c;
const red = 0xffec2a62;

const normal = { value: 'normal', label: 'معمولی', color: green };

export const priorities = [
  normal,
  { value: 'high', label: 'مهم', color: 0xffed4933 },
  { value: 'very_high', label: 'خیلی مهم', color: red },
];

/** Finds a priority by its value or its label. An unknown one is "normal". */
export const priorityOf = (name: string) =>
  priorities.find(({ value, label }) => name === value || name === label) ?? normal;

const open = { value: 'open', label: 'باز', icon: faEnvelopeOpen, outline: true, color: green };

/**
 * The first match wins, so values must stay unique.
 */
const statuses = [
  open,
  { value: 'close', label: 'بسته', icon: faEnvelope, outline: true, color: red },
  { value: 'answered', label: 'پاسخ داده شده', icon: faCheck, color: 0xff0040f0 },
  { value: 'add_by_admin', label: 'ایجاد شده توسط مدیر', icon: faUserPlus, color: red },
  { value: 'in_progress', label: 'در حال بررسی', icon: faExclamation, color: red },
];

/** An unknown status is "open". */
export const statusOf = (name: string) => statuses.find(({ value }) => value === name) ?? open;
