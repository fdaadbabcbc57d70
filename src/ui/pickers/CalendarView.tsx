import { useState } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { dayjs } from '@/core/dayjs';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import {
  CALENDAR_DEFAULT_DATE_FORMAT,
  dayTitle,
  monthTitle,
  type WeekDay,
  weekDayInitials,
  weeksOf,
} from './calendar';
import { getStyles } from './CalendarView.styles';
import { PickerHeader } from './PickerHeader';

interface Props {
  id: string;
  /** Days are written "YYYY-MM-DD", so they can be compared as strings. */
  today: string;
  daySelected?: string;
  minDate?: string;
  maxDate?: string;
  /** Weekdays that can't be picked. */
  dayOff?: readonly WeekDay[];
  daySelection: (id: string, day: string) => void;
  close: () => void;
}

export const CalendarView = ({
  id,
  today,
  daySelected,
  minDate = '',
  maxDate = `${Number(today.slice(0, 4)) + 1}-12-31`,
  dayOff = [],
  daySelection,
  close,
}: Props) => {
  const { t } = useLocalization();
  const { isTabletDevice } = useFluidLayout();
  const styles = getStyles(isTabletDevice);
  const [month, setMonth] = useState(() => dayjs(daySelected ?? today).startOf('month'));

  const arrow = (step: 1 | -1) => {
    const target = month.add(step, 'month');
    return (
      <Touchable
        accessibilityLabel={monthTitle(target)}
        style={styles.arrow}
        onPress={() => setMonth(target)}
      >
        <Image
          source={Images.ic_arrow_down}
          style={[styles.arrowIcon, step > 0 ? styles.forward : styles.back]}
        />
      </Touchable>
    );
  };

  return (
    <>
      <PickerHeader title={t('common.pickDate')} close={close} />
      <ScrollView contentContainerStyle={styles.month} style={styles.scroll}>
        <View style={styles.row}>
          {arrow(-1)}
          <Text
            accessibilityLiveRegion="polite"
            maxFontSizeMultiplier={maxTitleFontScale}
            style={styles.monthTitle}
          >
            {monthTitle(month)}
          </Text>
          {arrow(1)}
        </View>
        <View style={styles.row} aria-hidden>
          {weekDayInitials.map((initial, column) => (
            <View key={column} style={styles.cell}>
              <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.weekDay}>
                {initial}
              </Text>
            </View>
          ))}
        </View>
        {weeksOf(month).map((week, row) => (
          <View key={row} style={styles.row}>
            {week.map((date, column) => {
              if (!date) return <View key={column} style={styles.cell} />;
              const day = date.format(CALENDAR_DEFAULT_DATE_FORMAT);
              const isSelected = day === daySelected;
              const isOff = dayOff.includes(date.day());
              const isRefused = isOff || day < minDate || day > maxDate;
              const isToday = day === today && !isOff;
              return (
                <View key={column} style={styles.cell}>
                  <Touchable
                    accessibilityLabel={dayTitle(date)}
                    accessibilityState={{ selected: isSelected }}
                    disabled={isRefused}
                    hitSlop={2}
                    style={[styles.day, isToday && styles.today, isSelected && styles.selected]}
                    onPress={() => daySelection(id, day)}
                  >
                    <Text
                      maxFontSizeMultiplier={maxTitleFontScale}
                      style={[
                        styles.number,
                        isRefused && styles.refusedNumber,
                        isToday && styles.todayNumber,
                        isSelected && styles.selectedNumber,
                      ]}
                    >
                      {date.date()}
                    </Text>
                  </Touchable>
                </View>
              );
            })}
          </View>
        ))}
      </ScrollView>
    </>
  );
};
