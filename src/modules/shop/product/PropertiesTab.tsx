/*
 * Draws a group of radio buttons for each property and keeps no choice itself. A tapped index goes
 * from Values to PropertiesTab, which merges it into the choices under the property's id and hands
 * the result to onChoose. The inputs are controlled, so the selection moves only when the caller
 * passes the new choices back in.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons';
import { type CSSProperties, useId } from 'react';
import { KivIcon } from '@/components/image/KivIcon';
import { readable } from '@/core/design/contrast';
import { useDesign, useTextColor } from '@/core/design/DesignContext';
import { cssColor, designStyle } from '@/core/design/designStyle';
import type { Property } from '../replies';
import styles from './PropertiesTab.module.css';
import { type Choices, valuesOf } from './variant';

export interface PropertiesTabProps {
  properties: Property[];
  choices: Choices;
  /**
   * Gets the complete record, not just the change: with { c1: 1 }, picking the third value of c11
   * gives { c1: 1, c11: 2 }.
   */
  onChoose: (choices: Choices) => void;
}

/** Lets the user choose a variant: one value of each property. */
export function PropertiesTab({ properties, choices, onChoose }: PropertiesTabProps) {
  const { main, panel } = useDesign();
  const chosenColor = useTextColor(main.secondaryColor);
  // The cast is needed because CSSProperties doesn't know custom properties such as
  // --chosen-color.
  const look = { ...designStyle(panel), '--chosen-color': chosenColor } as CSSProperties;
  return (
    <div style={look}>
      {properties.map((property) => (
        <Values
          key={property.id}
          property={property}
          chosen={choices[property.id] ?? 0}
          onChoose={(index) => onChoose({ ...choices, [property.id]: index })}
        />
      ))}
    </div>
  );
}

interface ValuesProps {
  property: Property;
  /**
   * A position in valuesOf(property), starting at 0.
   */
  chosen: number;
  onChoose: (index: number) => void;
}

function Values({ property, chosen, onChoose }: ValuesProps) {
  // Radio buttons with one name exclude each other, so each property needs a name of its own.
  const name = useId();
  // The index of a value becomes part of the variant's key, so this list must not be sorted or
  // filtered.
  const values = valuesOf(property);
  // Empty for other types, so the lookups by index give undefined: the legend names no colour, and
  // the values become text chips.
  const colors = property.type === 'color' ? property.color_details : [];
  return (
    <fieldset className={styles.values}>
      <legend>
        <b>{property.title}</b> {colors[chosen]?.text}
      </legend>
      {[...values.entries()].map(([index, text]) => {
        // For a colour property, valuesOf maps color_details one to one, so the same index fits
        // both lists.
        const color = colors[index];
        return (
          <label key={index} className={color ? styles.swatch : styles.chip}>
            <input
              type="radio"
              name={name}
              aria-label={text}
              checked={index === chosen}
              onChange={() => onChoose(index)}
            />
            {color ? <Swatch color={color.colorCode} /> : text}
          </label>
        );
      })}
    </fieldset>
  );
}

/** The check mark has the colour of the other chosen values, in a tone that shows on the swatch. */
function Swatch({ color }: { color: number }) {
  // The swatch's own colour is the background against which the mark must be readable.
  const check = readable(useDesign().main.secondaryColor, color);
  return (
    <span style={{ backgroundColor: cssColor(color), color: cssColor(check) }}>
      <KivIcon icon={faCheck} size={18} />
    </span>
  );
}
