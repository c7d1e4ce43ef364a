import { dayjs } from '@/config/dates'
import { UserAppsConstants } from '../connectedApps'
import { ActivityModel } from './activityModel'

class SportModel extends ActivityModel {
  get distance(): string {
    const metres = this._distance ?? 0
    return metres < 1000 ? `${metres} m` : `${(metres / 1000).toFixed(1)} km`
  }

  get activityDetails() {
    return [...super.activityDetails, this._durationRow]
  }
}

export class Cycling extends SportModel {}

export class Running extends SportModel {}

export class Swimming extends SportModel {
  get distance() {
    return `${this._distance ?? 0} m`
  }
}

/** A walk, or the steps of a whole day. */
export class Walking extends SportModel {
  get distance() {
    return this._isDaily
      ? `${this._steps ?? 0} ${this._t('feeds.steps').toLowerCase()}`
      : super.distance
  }

  get activityDetails() {
    return this._isDaily ? [this._distanceRow, this._pointsRow] : super.activityDetails
  }

  get date() {
    return this._isDaily && this._date
      ? this._t('feeds.activity.dayOf', { date: dayjs(this._date).format('LL') })
      : super.date
  }

  get appProviderName() {
    return this._app?.name === UserAppsConstants.VANDREL
      ? this._t('feeds.activity.pedometer')
      : super.appProviderName
  }
}

/** Every sport without a class of its own. */
export class Workout extends SportModel {
  get activityDetails() {
    const rows = [this._durationRow, this._pointsRow]
    return (this._distance ?? 0) > 0 ? [this._distanceRow, ...rows] : rows
  }
}
