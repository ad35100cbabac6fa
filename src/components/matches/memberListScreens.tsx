/*
 * Gives each route in memberLists a component without props, all drawn by MemberListComp, which
 * gets nothing but the route name.
 */
import { MemberListComp } from './MemberListComp';

export const MatchesComp = () => <MemberListComp routeName="Match" />;
export const VisitsComp = () => <MemberListComp routeName="Visits" />;
export const FavoriteComp = () => <MemberListComp routeName="Favorite" />;
export const WinkComp = () => <MemberListComp routeName="Wink" />;
export const NotInterestedComp = () => <MemberListComp routeName="NotInterested" />;
export const BlockedComp = () => <MemberListComp routeName="Blocked" />;
