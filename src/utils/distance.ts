export const convertMeterToKilometer = (metres: number): number => Math.round(metres / 1000)
