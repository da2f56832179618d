using DB.account;

namespace Game;

/// <summary>A kind of events in the list: its tab, and one for each event if there are several.</summary>
internal sealed record EventTabs(eEventRewardType Kind, EventTab Main, EventTab[] Subs, t_event_manage_info[] Events);
