import type { Hono } from 'hono'
import { html } from 'hono/html'
import { PriceSource } from 'kivo-shared/account-enums.ts'
import type { Order, Orders } from './billing.ts'
import { link, page, script } from './pages.ts'
import { planList } from './sample/plans.ts'

/** The pages on which plans are chosen and orders paid, and those that lead back to Kivo. */
export function addPurchasePages(app: Hono, orders: Orders) {
  // What is chosen here is bought once the user has signed in.
  app.get('/pricing', (c) => {
    const { planId, goods } = planList('')
    const sellingSource = 'sellingSource=pricePlace'
    return c.html(
      page(
        'Plans',
        'Choose one; you sign in next.',
        html`<nav>
            ${goods.map(({ uiConfig }) => link(`/login?${sellingSource}`, uiConfig.webCardLabel))}
            ${link(`/login?${sellingSource}&pos=team&seats=5`, 'Team, 5 seats', true)}
          </nav>
          ${script(
            `for (const [index, choice] of document.querySelectorAll('.button:not(.quiet)').entries())
              choice.onclick = () => sessionStorage.setItem('pending_subscribe', JSON.stringify(values[index]))`,
            goods.map(({ goodsId }) => ({ planId, goodsId, source: PriceSource.PricePage })),
          )}`,
      ),
    )
  })

  app.get('/checkout/:orderId', (c) => {
    const order = orders.find(c.req.param('orderId'))
    if (!order) return c.notFound()
    return c.html(checkoutPage(order, 'Nothing is charged by this local service.'))
  })

  app.post('/checkout/:orderId', async (c) => {
    const order = orders.find(c.req.param('orderId'))
    if (!order) return c.notFound()
    const { outcome } = await c.req.parseBody()
    if (outcome === 'refused') {
      orders.refuse(order)
      return c.html(checkoutPage(order, 'The card was declined.'))
    }
    if (outcome === 'late') orders.payLate(order)
    else orders.pay(order)
    return c.redirect(order.successUrl, 303)
  })

  app.get('/payment-loading', (c) =>
    c.html(page('One moment', 'The payment page opens as soon as your order is ready.')),
  )
  app.get('/payment-done', (c) =>
    c.html(page('Thank you', 'You can close this page and go back to Kivo.')),
  )

  // A purchase that began on the desktop ends here. The link back to Kivo names the buyer by the hash in this tab's
  // storage.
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

function checkoutPage(order: Order, text: string) {
  return page(
    order.title,
    text,
    html`<form method="post">
      <button>Pay</button>
      <button class="quiet" name="outcome" value="late">Pay, but be confirmed late</button>
      <button class="quiet" name="outcome" value="refused">Pay with a card that is declined</button>
      ${link(order.cancelUrl, 'Cancel', true)}
    </form>`,
  )
}
