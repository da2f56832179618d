using DB.account;
using TBL.EventCalendar;
using TBL.EventReward;

namespace Service;

/// <summary>One run of an event. Each has a number of its own, so that nobody takes a reward of the last one.</summary>
internal sealed record EventSeason(Event Row, int Number)
{
    private const int MostSeasons = 10_000, YearsWithoutEnd = 100;

    public EventId Id => (long)Row.EventID * MostSeasons + Number % MostSeasons;

    public eEventRewardType Kind => EventType.Map_.GetValueOrDefault(Row.EventTypeID)?.EventRewardEnum ?? eEventRewardType.None;

    public DateTime Begin => Row.Begin.AddDays(Number * (Row.Days + Row.Rest));

    public DateTime End => Row.Days > 0 ? Begin.AddDays(Row.Days) : Begin.AddYears(YearsWithoutEnd);

    /// <summary>All that run at a time.</summary>
    public static EventSeason[] At(DateTime now) => [.. Event.Array_.Select(row => At(row, now)).OfType<EventSeason>()];

    /// <summary>Also a season that is over.</summary>
    public static EventSeason? Find(EventId id) =>
        Event.Map_.GetValueOrDefault((int)(id.Value / MostSeasons)) is { } row ? new(row, (int)(id.Value % MostSeasons)) : null;

    /// <param name="server">Where pictures and pages are.</param>
    /// <param name="language">In which the player reads.</param>
    public t_event_manage_info Describe(string server, string language)
    {
        return new t_event_manage_info
        {
            event_id = Id,
            event_type_id = Row.EventTypeID,
            ref_event_id = Row.RefEventID,
            event_title = Row.Title,
            event_link_order = Row.Order,
            is_event_on = Row.OnType,
            event_start_time = Begin,
            event_end_time = End,
            insert_image_path = EventPages.AddressOf(Row.Banner, server),
            insert_popupimage_path = EventPages.AddressOf(Row.NoticeBanner, server),
            insert_popup_link_url = EventPages.AddressOf(Row.Page, server, language),
            description_text = [.. Enumerable.Range(0, 4).Select(line => Row.Description.ElementAtOrDefault(line))],
        };
    }

    private static EventSeason? At(Event row, DateTime now)
    {
        if (row.OnType == eEventOnType.NotUse || now < row.Begin) return null;
        var season = new EventSeason(row, row.Days > 0 ? (int)((now - row.Begin).TotalDays / (row.Days + row.Rest)) : 0);
        return now < season.End ? season : null;
    }
}
