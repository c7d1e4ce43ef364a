// In a browser, the application can neither read the URL of a page that it opened nor follow links
// with an app scheme. So these pages post their URL to it, and only to its origin.

const { link } = document.body.dataset
const frameOwner = window.parent === window ? null : window.parent
const application = originOfApplication()

if (link) leave()
if (frameOwner && application) reportToFrameOwner()

for (const form of document.querySelectorAll('form[data-json]')) {
  form.addEventListener('submit', sendAsJson)
}

for (const button of document.querySelectorAll('[data-next-address]')) {
  button.addEventListener('click', () => {
    const address = new URL(location.href)
    address.searchParams.set('step', String(Number(address.searchParams.get('step')) + 1))
    history.pushState(null, '', address)
  })
}

function originOfApplication() {
  if (location.ancestorOrigins?.length) return location.ancestorOrigins[0]
  // From the second page on, the referrer is one of these pages. So the window's name keeps the
  // application's origin: a browser can block `sessionStorage`.
  const referrer = document.referrer && new URL(document.referrer).origin
  if (referrer && referrer !== location.origin) window.name = referrer
  return window.name
}

function leave() {
  if (window.opener && application) {
    window.opener.postMessage({ url: link }, application)
    window.close()
  } else {
    location.href = link
  }
}

function reportToFrameOwner() {
  const tell = message => frameOwner.postMessage(message, application)
  const tellAddress = () => tell({ url: location.href })
  const tellChange = () => {
    tellAddress()
    tell('navigationUrlChanged')
  }

  tellAddress()
  for (const name of ['pushState', 'replaceState']) {
    const original = history[name]
    history[name] = function (...values) {
      const result = original.apply(this, values)
      tellChange()
      return result
    }
  }
  window.addEventListener('popstate', tellChange)
  window.addEventListener('message', event => {
    if (event.source !== frameOwner || event.origin !== application || event.data !== 'back') return
    // The frame shares its history with the application: going back from the frame's first page
    // would navigate the application.
    if (!window.navigation) history.back()
    else if (window.navigation.canGoBack) window.navigation.back()
  })
}

async function sendAsJson(event) {
  event.preventDefault()
  const form = event.currentTarget
  const fields = Object.fromEntries(new FormData(form))
  const address = form.dataset.json.replace(/\{(\w+)\}/g, (_whole, name) => {
    const value = encodeURIComponent(fields[name])
    delete fields[name]
    return value
  })
  const answer = form.querySelector('output')
  try {
    const body = 'body' in fields ? JSON.parse(fields.body || '{}') : fields
    const method = form.dataset.method ?? 'POST'
    const response = await fetch(address, {
      method,
      headers: { 'content-type': 'application/json' },
      body: method === 'GET' ? undefined : JSON.stringify(body),
    })
    answer.textContent = `${response.status} ${await response.text()}`
  } catch (error) {
    answer.textContent = String(error)
  }
}
