// The page's URL may name another edition (?platform=marvo). Metro would take this parameter for
// its own, so this proxy removes the query from requests for pages.
import http from 'node:http'
import net from 'node:net'

export function servePages({ port, bundlerPort }) {
  const bundler = { host: 'localhost', port: bundlerPort }
  const server = http.createServer((request, response) => {
    const { method, headers } = request
    const path = headers.accept?.includes('text/html') ? withoutQuery(request.url) : request.url
    const forwarded = http.request({ ...bundler, method, headers, path }, answer => {
      response.writeHead(answer.statusCode, answer.headers)
      answer.pipe(response)
    })
    forwarded.on('error', () => response.destroy())
    request.pipe(forwarded)
  })
  // Forwards the connection for live reloading.
  server.on('upgrade', ({ method, url, rawHeaders }, socket, head) => {
    const forwarded = net.connect(bundler, () => {
      const lines = rawHeaders.map((text, i) => (i % 2 ? `${text}\r\n` : `${text}: `)).join('')
      forwarded.write(`${method} ${url} HTTP/1.1\r\n${lines}\r\n`)
      forwarded.write(head)
      forwarded.pipe(socket).pipe(forwarded)
    })
    forwarded.on('error', () => socket.destroy())
    socket.on('error', () => forwarded.destroy())
  })
  server.listen(port, 'localhost')
}

const withoutQuery = url => url.replace(/\?.*/s, '')
