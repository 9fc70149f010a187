import { FetchMerits } from '../components/FetchMerits';

export const FetchMeritsWithEduIdScreen = () => <FetchMerits universityName="eduID" />;
