/*
 * Fills the notice board each time it is enabled: articles once from the message table, events
 * from the reward manager's running list. While enabled it listens for refreshed events and draws
 * them again.
 */
using DB.account;
using Engine.UI;
using TBL.Message_UI;

namespace Game;

/// <summary>What hangs on the notice board: the harbour's newspaper, and the events that run.</summary>
public sealed partial class HarbourNews : Component
{
    [Authored] private TextGraphic _name = null!;

    /// <summary>The first article is the template of the others; so is the first event.</summary>
    [Authored] private Transform _articles = null!;
    [Authored] private Transform _events = null!;
    [Authored] private SceneObject _noEvents = null!;

    protected override void OnEnabled()
    {
        ShowArticles();
        // Listening starts before the request below, whose answer raises this signal and so
        // redraws the list.
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.EventInfoRefreshed, ShowEvents);
        ShowEvents();
        // What is known is shown at once, even if outdated; the newer list replaces it later.
        if (Global.EventRewardManager.NeedEventInfoRefreshed) Global.EventRewardManager.RefreshEventInfo(null);
    }

    protected override void OnDisabled() => Global.EventTriggerManager?.Hear(false, QXEventTriggerType.EventInfoRefreshed, ShowEvents);

    private void ShowArticles()
    {
        var gazette = Gazette.Read(Word.Array_);
        _name.Text = gazette.Name;
        using var rows = new PooledRows<NewsArticle>(_articles);
        foreach (var (heading, text) in gazette.Articles) rows.Next().Show(heading, text);
    }

    private void ShowEvents(params object[] args)
    {
        // Sorting works on a copy, so the manager's own list keeps its order. An unknown list
        // counts as empty.
        List<t_event_manage_info> events = [.. Global.EventRewardManager.Running ?? []];
        events.SortStably(EventList.CompareOrder);
        _noEvents.SetActive(events.Count == 0);
        using var rows = new PooledRows<NewsEvent>(_events);
        foreach (var info in events) rows.Next().Show(info);
    }
}
