import type { Hono } from 'hono'
import { html } from 'hono/html'
import { link, page, script } from './pages.ts'
import type { Orders } from './billing.ts'

/** The pages on which an order is paid, and those that lead back to Kivo. */
export function addPurchasePages(app: Hono, orders: Orders) {
  app.get('/checkout/:orderId', (c) => {
    const order = orders.find(c.req.param('orderId'))
    if (!order) return c.notFound()
    return c.html(
      page(
        'Your order',
        `${order.title}. Nothing is charged by this local service.`,
        html`<form method="post">
          <button>Pay</button>
          ${link(order.cancelUrl, 'Cancel', true)}
        </form>`,
      ),
    )
  })

  app.post('/checkout/:orderId', (c) => {
    const order = orders.find(c.req.param('orderId'))
    if (!order) return c.notFound()
    orders.pay(order)
    return c.redirect(order.successUrl, 303)
  })

  app.get('/payment-loading', (c) =>
    c.html(page('One moment', 'The payment page opens as soon as your order is ready.')),
  )
  app.get('/payment-done', (c) =>
    c.html(page('Thank you', 'You can close this page and go back to Kivo.')),
  )

  // The desktop handed the purchase over and left in this tab whose it was.
  app.get('/subscribe/return', (c) =>
    c.html(
      page(
        'Thank you',
        'Go back to Kivo: what you bought is there already.',
        html`${link('kivo://subscribe/callback', 'Open Kivo')}
        ${script(
          `const { uidHash } = JSON.parse(sessionStorage.getItem(values.key)) ?? {}
           if (uidHash) document.querySelector('.button').search = new URLSearchParams({ uid_hash: uidHash })`,
          { key: 'kivo:desktop-subscribe-return' },
        )}`,
      ),
    ),
  )
}
