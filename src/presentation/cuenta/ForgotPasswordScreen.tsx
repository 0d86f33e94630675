// Apart from what it shows, which the login shows too: a screen that others ask for by name would come with the app's
// first script.
export { ForgotPassword as default } from './ForgotPassword'
