/** The head of every query about medical papers: whoever files or judges one has all of them read again. */
export const EXAMS_KEY = ['examReport'];
