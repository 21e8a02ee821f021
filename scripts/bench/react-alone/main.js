import { createElement } from 'react'
import { createRoot } from 'react-dom/client'

const leave = () => location.assign('/pressed')
createRoot(document.getElementById('root')).render(
  createElement('button', { onClick: leave }, 'React alone'),
)
