import { memo, type ComponentType } from 'react'
import * as groupEntries from '../entries/groupEntries'
import * as linkEntries from '../entries/linkEntries'
import { RateApp } from '../entries/RateApp'
import * as screenEntries from '../entries/screenEntries'
import { StepTracker } from '../entries/StepTracker'
import * as switchEntries from '../entries/switchEntries'
import * as stageEntries from '../entries/stageEntries'

const entries: Record<string, ComponentType> = {
  ...groupEntries,
  ...linkEntries,
  ...screenEntries,
  ...stageEntries,
  ...switchEntries,
  PushNotifications: screenEntries.Notifications,
  RateApp,
  StepTracker,
}

/** The components of the entries by the type that a client's menu names, usually the component's name. */
export const MoreEntryRegistry: ReadonlyMap<string, ComponentType> = new Map(
  Object.entries(entries).map(([type, Entry]) => [type, memo(Entry)]),
)
