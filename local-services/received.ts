import type { FastifyInstance } from 'fastify'

import { html, pageOf } from './html'
import type { Received, World } from './world'

/** Three outside services that only receive data, and a page that shows what arrived. */
export const registerReceived = (app: FastifyInstance, world: World) => {
  for (const kind of ['track', 'engage', 'groups']) {
    app.post<{ Body: { data: string } }>(`/analytics/${kind}`, (request, reply) => {
      if (kind === 'track') {
        const events: Received['analytics'] = [JSON.parse(request.body.data)].flat()
        world.received.analytics.push(
          ...events.map(({ event, properties }) => ({ event, properties })),
        )
      }
      return reply.type('application/json').send('1')
    })
  }

  app.post<{ Body: { events?: EngagementEvent[] } }>('/engagement/data', request => {
    for (const { name, data, user_id: userId } of request.body.events ?? []) {
      const isCustom = name === 'ce'
      world.received.engagement.push({
        name: isCustom ? String(data?.n) : name,
        properties: isCustom ? data?.p : data,
        userId,
      })
    }
    return {}
  })

  app.post<{ Body: unknown }>('/crash-reports/api/1/envelope', request => {
    world.received.crashReports.push(...reportsIn(String(request.body)))
    return {}
  })

  app.get('/received.json', () => world.received)

  app.delete('/received', () => {
    world.received = { analytics: [], engagement: [], crashReports: [] }
    return {}
  })

  app.get('/received', (request, reply) => {
    const { analytics, engagement, crashReports } = world.received
    const list = (title: string, entries: { name: string; details: unknown }[]) => html`
      <h2>${title} (${entries.length})</h2>
      ${entries.reverse().map(
        ({ name, details }) => html`
          <details>
            <summary>${name}</summary>
            <pre>${JSON.stringify(details, null, 2)}</pre>
          </details>
        `,
      )}
    `
    return reply.type('text/html').send(
      pageOf('Received', [
        list(
          'Analytics',
          analytics.map(({ event, properties }) => ({ name: event, details: properties })),
        ),
        list(
          'Engagement',
          engagement.map(({ name, ...details }) => ({ name, details })),
        ),
        list(
          'Crash reports',
          crashReports.map(report => ({ name: nameOfReport(report), details: report })),
        ),
      ]),
    )
  })
}

interface EngagementEvent {
  /** "ce" marks a custom event, with its name and properties in `data`. */
  name: string
  user_id?: string
  data?: { n?: string; p?: unknown }
}

/** An envelope holds its own header, then a header and a record for each item, one a line. */
const reportsIn = (envelope: string): Record<string, unknown>[] => {
  const lines = envelope.split('\n')
  const reports: Record<string, unknown>[] = []
  for (let line = 1; line + 1 < lines.length; line += 2) {
    const header = JSON.parse(lines[line] || '{}')
    if (header.type === 'event') reports.push(JSON.parse(lines[line + 1]!))
  }
  return reports
}

const nameOfReport = (report: Record<string, unknown>) => {
  const { exception, message } = report as {
    exception?: { values?: { type?: string; value?: string }[] }
    message?: string
  }
  const { type, value } = exception?.values?.at(-1) ?? {}
  return type ? `${type}: ${value}` : (message ?? 'Report')
}
