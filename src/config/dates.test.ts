import { dayjs } from '@/config/dates'

test.each([
  ['en', 'Today at 2:05 PM', 'Yesterday at 2:05 PM', 'Thursday 2:05 PM'],
  ['en-gb', 'Today at 14:05', 'Yesterday at 14:05', 'Thursday 14:05'],
  ['fr', "Aujourd'hui à 14:05", 'Hier à 14:05', 'jeudi 14:05'],
  ['it', 'Oggi alle 14:05', 'Ieri alle 14:05', 'giovedì 14:05'],
  ['es', 'hoy a las 14:05', 'ayer a las 14:05', 'jueves 14:05'],
  ['nl', 'vandaag om 14:05', 'gisteren om 14:05', 'donderdag 14:05'],
  ['pt', 'Hoje às 14:05', 'Ontem às 14:05', 'quinta-feira 14:05'],
  ['ro', 'azi la 14:05', 'ieri la 14:05', 'Joi 14:05'],
  ['de', 'heute um 14:05', 'gestern um 14:05', 'Donnerstag 14:05'],
  ['ja', '今日 14:05', '昨日 14:05', '木曜日 14:05'],
])('tells recent days in %s', (locale, today, yesterday, otherDay) => {
  const date = dayjs('2024-03-07T14:05:00').locale(locale)
  expect(date.calendar('2024-03-07T20:00:00')).toBe(today)
  expect(date.calendar('2024-03-08T09:00:00')).toBe(yesterday)
  expect(date.calendar('2024-03-03T09:00:00')).toBe(otherDay)
})
