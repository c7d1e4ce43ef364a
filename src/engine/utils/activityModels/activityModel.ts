import { getBuildValue } from '@/config/build'
import { dayjs } from '@/config/dates'
import { UserAppsConstants } from '../connectedApps'
import type { ActivityRecord, IsoDate } from '../records'
import { getErrorKeyFromType } from '../rejectionReasons'
import { getSportName } from '../sportName'
import type { Translate } from '../translate'

/** An entry of the member's feed, as `getFeedByDates` formats it. */
export interface ActivityEntry {
  date: IsoDate
  resourceId?: string
  formatedPayload: Omit<Partial<ActivityRecord>, 'duration'> & {
    /** "1h02" */
    duration?: string
    gradient?: string[]
    darkGradient?: string[]
  }
}

/** A title with a value, or with the points earned. */
export interface DetailsRow {
  title: string
  value?: string | number
  points?: string | number
}

/** The texts of an activity's detail view. Distances are always metric. */
export class ActivityModel {
  _date: IsoDate
  _type?: string
  _isDaily?: boolean
  _isValid?: boolean
  _isUserCreated: boolean
  _app: ActivityRecord['app']
  _gradient?: string[]
  _darkGradient?: string[]
  _resourceId?: string
  _steps?: number
  _distance?: number
  _duration?: string
  _points?: number
  _issues: string[]
  _t: Translate

  constructor({ date, resourceId, formatedPayload }: ActivityEntry, t: Translate) {
    this._date = date
    this._type = formatedPayload.type
    this._isDaily = formatedPayload.isDaily
    this._isValid = formatedPayload.isValid
    this._isUserCreated = formatedPayload.isUserCreated ?? false
    this._app = formatedPayload.app
    this._gradient = formatedPayload.gradient
    this._darkGradient = formatedPayload.darkGradient
    this._resourceId = resourceId
    this._steps = formatedPayload.steps
    this._distance = formatedPayload.distance
    this._duration = formatedPayload.duration
    this._points = formatedPayload.points
    this._issues = formatedPayload.issues ?? []
    this._t = t
  }

  _formatDetailsRow(title: string, value?: string | number, isPoints?: boolean): DetailsRow {
    return isPoints ? { title, points: value } : { title, value }
  }

  get activityDetails(): DetailsRow[] {
    return [this._distanceRow, this._pointsRow]
  }

  get activityName(): string {
    return this._type ? getSportName(this._type, this._t) : ''
  }

  get date(): string {
    return this._date ? dayjs(this._date).format('LLL') : ''
  }

  get activityDateTitle(): string {
    return this._t('vek-ui.picker.date')
  }

  get activityProviderTitle(): string {
    return this._t('feeds.activities.app')
  }

  get appIcon(): string | undefined {
    const name = this._app?.name
    if (!name || this._isEnteredByHand) return undefined
    return `${getBuildValue('ASSETS_URL')}/images/applications/small/${name}.png`
  }

  get appProviderName(): string {
    return this._isEnteredByHand || this._app?.name === 'imports'
      ? this._t('feeds.activity.manualCreated')
      : (this._app?.label ?? '')
  }

  get issues(): string[] {
    return this._issues.map(issue => this._t(getErrorKeyFromType(issue)))
  }

  get type() {
    return this._type
  }
  get isDaily() {
    return this._isDaily
  }
  get isValid() {
    return this._isValid
  }
  get app() {
    return this._app
  }
  get resourceId() {
    return this._resourceId
  }
  /** In metres here; the subclasses for single sports return a formatted string. */
  get distance(): number | string | undefined {
    return this._distance
  }
  get duration() {
    return this._duration
  }
  get gradient() {
    return this._gradient
  }
  get darkGradient() {
    return this._darkGradient
  }
  get points() {
    return this._points
  }
  get steps() {
    return this._steps
  }
  get isUserCreated() {
    return this._isUserCreated
  }

  protected get _distanceRow() {
    return this._formatDetailsRow(this._t('vek-ui.picker.distance'), this.distance)
  }

  protected get _durationRow() {
    return this._formatDetailsRow(this._t('vek-ui.picker.duration'), this.duration)
  }

  protected get _pointsRow() {
    return this._formatDetailsRow(this._t('user.points'), this.points, true)
  }

  private get _isEnteredByHand() {
    return this._isUserCreated && this._app?.name === UserAppsConstants.VANDREL
  }
}
