import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { useItemSheet } from '../../form/useItemSheet';
import { dependentSchema, type FlightDependentRecord, NO_DEPENDENT } from './dependents';
import type { WithIdentity } from './Identity';

const SCHEMA = z.object({ person: dependentSchema.loose() });

/**
 * The dependent who is being added or edited. The values are kept when another screen closes the
 * sheet.
 */
export function useDependentSheet() {
  const { control, reset, handleSubmit } = useForm<WithIdentity<FlightDependentRecord>>({
    mode: 'onTouched',
    resolver: zodResolver(SCHEMA) as never,
    defaultValues: { person: NO_DEPENDENT },
  });
  const [isByHand, setIsByHand] = useState(false);
  const fill = (person: FlightDependentRecord) => reset({ person });
  const sheet = useItemSheet<FlightDependentRecord | undefined>(undefined, (dependent) => {
    fill(dependent ?? NO_DEPENDENT);
    setIsByHand(!!dependent);
  });
  return {
    ...sheet,
    control,
    fill,
    isByHand,
    enterByHand: () => {
      fill(NO_DEPENDENT);
      setIsByHand(true);
    },
    /** Calls `take` and closes the sheet if the entered values are valid. */
    save: (take: (dependent: FlightDependentRecord) => void) =>
      void handleSubmit(({ person }) => {
        take(person);
        sheet.close();
      })(),
  };
}

export type DependentSheetState = ReturnType<typeof useDependentSheet>;
