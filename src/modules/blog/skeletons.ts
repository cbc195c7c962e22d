/*
 * Defines the blog's own page skeletons, each a frame plus the design values that differ from the
 * general ones. The record's defaults take three of them: structure6 for its two tabbed pages, the
 * first search skeleton and the second comment skeleton. The dark skeletons build on one shared
 * frame and one shared design.
 */
import { fieldIn, sandMenu, sandOnWhite } from '@/skeletons/sharedValues';
import { type DesignDifferences, defineSkeleton } from '@/skeletons/skeleton';

/**
 * The overrides follow the spread, so the bar's colour and elevation replace those of sandMenu
 * while its other values stay.
 */
const sandOnBlack = { ...sandMenu, barColor: 0xffba292e, barElevation: 0 };

/**
 * Shared by the dark search and comment skeletons, so a change here shows in both.
 */
const darkDesign: DesignDifferences = {
  panel: {
    borderRadius: 0,
    textColor: 0xffe4e4e4,
    backgroundColor: 0xff1d1c1c,
    titleColor: 0xffffffff,
  },
  card: {
    borderRadius: 5,
    textFontSize: 12,
    textColor: 0xffe4e4e4,
    backgroundColor: 0xff1d1c1c,
    highlightColor: 0xffba292e,
    highlightFontSize: 12,
    titleColor: 0xffffffff,
    subtitleFontSize: 10,
  },
  main: {
    textFontSize: 10,
    backgroundColor: 0xff000000,
    highlightFontSize: 10,
    titleColor: 0xffffffff,
    titleFontSize: 16,
    subtitleFontSize: 10,
    accentColor: 0xffba292e,
    secondaryColor: 0xffe79c3a,
  },
  field: fieldIn(0xffe79c3a),
  button: { elevation: 1, borderRadius: 5, backgroundColor: 0xffba292e },
  snackBar: { buttonTextFontSize: 10 },
  errorIndicator: { messageColor: 0xffffffff, messageFontSize: 10, retryFontSize: 10 },
  fab: { elevation: 1, borderRadius: 5, backgroundColor: 0xffba292e },
};

export const default_Blog_structure6 = defineSkeleton({
  frame: { backgroundColor: 0xfffcfcfc },
  design: {
    panel: {
      elevation: 1,
      borderRadius: 5,
      textColor: 0xffffffff,
      titleColor: 0xffffffff,
      titleFontSize: 16,
      subtitleColor: 0xffffffff,
    },
    card: { borderRadius: 10, textFontSize: 12, highlightFontSize: 12, subtitleFontSize: 10 },
    main: { titleFontSize: 16 },
    button: { elevation: 1, borderRadius: 5 },
  },
});

export const default_Blog_search_structure1 = defineSkeleton({
  frame: sandOnWhite,
  design: {
    panel: { elevation: 1, borderRadius: 0 },
    card: {
      elevation: 0,
      borderRadius: 5,
      textFontSize: 12,
      backgroundColor: 0xfffcfcfc,
      highlightFontSize: 12,
      subtitleFontSize: 10,
    },
    field: { borderRadius: 10 },
    button: { elevation: 1, borderRadius: 5 },
  },
});

/**
 * The spread is shallow: a section named after it replaces the dark one as a whole. That is why
 * the button repeats its elevation and radius, and why the empty fab drops all three values of the
 * dark fab, including its background colour.
 */
export const default_Blog_search_structure2 = defineSkeleton({
  frame: sandOnBlack,
  design: {
    ...darkDesign,
    button: { elevation: 1, borderRadius: 5, textColor: 0xffe79c3a, backgroundColor: 0xffffffff },
    fab: {},
  },
});

export const default_Blog_comment_structure1 = defineSkeleton({
  frame: sandOnWhite,
  design: {
    card: { elevation: 0, borderColor: 0x17000000, borderWidth: 1 },
  },
});

/**
 * Takes the dark design as it is, with no section replaced.
 */
export const default_Blog_comment_structure2 = defineSkeleton({
  frame: sandOnBlack,
  design: darkDesign,
});
