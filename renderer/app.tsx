import './styles.css'
import { RouterProvider } from 'react-router'
import { router } from './router.tsx'

/** The interface with all its routes. */
export function App() {
  return <RouterProvider router={router} />
}
