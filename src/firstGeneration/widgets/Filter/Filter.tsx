/*
 * Keeps the state of all filters in one reducer, which the buttons here and `FilterSheet` both
 * dispatch to. The configuration built from the props is loaded first, then a press on a button
 * selects its filter and toggles the sheet. When the reducer raises `_resultsVersion`, an effect
 * passes the applied results to the caller.
 */
import {
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useReducer,
  useRef,
} from 'react';
import { StyleSheet } from 'react-native';
import { Strip } from '@/components/lists/Strip/Strip';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { buildFilterConfig, type FilterConfigs, type FilterEntry } from './buildFilterConfig';
import { FILTER_START, FilterReducer } from './FilterReducer';
import { FilterSheet } from './FilterSheet';
import type { FilterResults } from './SELECT_TYPE';

export type FilterRef = {
  /** Resets one filter, or all of them without an argument. */
  reset: (filterConst?: string) => void;
};

type Props = {
  ref?: Ref<FilterRef>;
  filters: readonly FilterEntry[];
  /** The options of each filter, by the filter's name. */
  extraData: FilterConfigs;
  /** Called with all applied filters after each press on "Apply" or "Reset". */
  onFilterApplied: (results: FilterResults) => void;
};

/** The filters of first-generation lists: a button for each, which opens its options. */
export function Filter({ ref, filters, extraData, onFilterApplied }: Props) {
  const { theme } = useAppContext();
  const [state, dispatch] = useReducer(FilterReducer, FILTER_START);
  const { filterData, results, _resultsVersion } = state;

  // Runs before painting, so the buttons don't appear a frame late. It compares by identity:
  // arrays or objects created anew in the parent's render load the configuration again each time.
  useLayoutEffect(() => {
    dispatch({ type: 'SET_FILTER_DATA', payload: buildFilterConfig(filters, extraData) });
  }, [filters, extraData]);

  // Starts at the current version, so mounting alone reports nothing to the caller.
  const toldVersion = useRef(_resultsVersion);
  // Reads the latest callback and results without being a dependency, so a new `onFilterApplied`
  // doesn't cause a report.
  const tell = useEffectEvent(() => onFilterApplied(results));
  useEffect(() => {
    if (toldVersion.current === _resultsVersion) return;
    toldVersion.current = _resultsVersion;
    tell();
  }, [_resultsVersion]);

  // Has no dependency list, so the handle is renewed after each render and resets to the current
  // `filters` and `extraData`.
  useImperativeHandle(ref, () => ({
    reset: (filterConst) =>
      filterConst === undefined
        ? dispatch({ type: 'RESET_ALL_FILTER', payload: buildFilterConfig(filters, extraData) })
        : dispatch({ type: 'RESET_FILTER', payload: filterConst }),
  }));

  return (
    <>
      <Strip bounces={false} contentContainerStyle={styles.chips} style={styles.strip}>
        {filters.map(({ filterConst, title }) => {
          // A filter without a loaded configuration gets no button, which is the case until the
          // effect above has run.
          const config = filterData[filterConst];
          if (!config) return null;
          // A filter that starts with a selection is marked from the beginning, and one with
          // `noInitialSelected` only while it has an applied result.
          const isMarked = results[filterConst] !== undefined || !config.noInitialSelected;
          return (
            <Button
              key={filterConst}
              variant="secondary"
              size="s"
              text={title}
              iconTrailing={IconEnum.ChevronDown}
              onPress={() => {
                // The filter is chosen before the sheet is toggled, so the sheet opens on its
                // options. React handles both in one render.
                dispatch({ type: 'SET_CURRENT_FILTER_DATA', payload: filterConst });
                dispatch({ type: 'TOGGLE_MODAL' });
              }}
              style={{ backgroundColor: isMarked ? appColors.SELECTED_BG : theme.WHITE }}
            />
          );
        })}
      </Strip>
      <FilterSheet state={state} dispatch={dispatch} />
    </>
  );
}

const styles = StyleSheet.create({ strip: { flexGrow: 0 }, chips: { gap: 8 } });
