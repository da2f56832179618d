/*
 * Builds the tabs of the event scene and keeps track of which event is open. Begin makes one main
 * tab for each kind that has events, with sub-tabs where a kind has several, and opens the first
 * kind with a waiting reward. Every choice runs through _SelectCategory, which swaps the page, and
 * _SelectSubCategory, which fills it. Both rely on _selected and _selectedEvent, where −1 means
 * that no event is chosen yet.
 */
using System.Numerics;
using Engine.UI;
using UIExtension;

namespace Game;

// The list of events, and what is chosen in it.
public sealed partial class UIEventRewardScene
{
    /// <summary>Shows the events that run, and the first that has a reward.</summary>
    private void Begin()
    {
        _listed = Manager.Running;
        _InitTabs();
        // Events that began after the last check count as new. They are gathered before a category
        // is selected, because opening an event takes it off this set.
        foreach (var info in _tabs.SelectMany(static tabs => tabs.Events))
            if (info.event_start_time > GameNotificationManager.LastEventCheckTime) _newEvents.Add(info.event_id);
        // What a newer list brings has not been seen yet.
        if (!Manager.NeedEventInfoRefreshed) GameNotificationManager.UpdateEventNotiInfo();
        var waiting = _tabs.Find(static tabs => FindReward(tabs) >= 0);
        if ((waiting ?? _tabs.FirstOrDefault()) is { } first) _SelectCategory(first);
        SetTabNoti();
        _noEventObj.SetActive(_tabs.Count == 0);
    }

    private void _InitTabs()
    {
        var list = _tabScrollView.Content;
        foreach (var tabs in _tabs) Remove(tabs);
        _tabs.Clear();
        foreach (var page in _pages) page.Owner.SetActive(false);
        (_selected, _selectedEvent) = (null, -1);
        foreach (var kind in Enum.GetValues<eEventRewardType>())
        {
            // A kind without a row or without events gets no tab, so Events holds at least one
            // entry in every EventTabs.
            if (EventRewardInfoManager.FindType(kind) is not { } row || Manager.GetEventInfoList(row.EventTypeID) is not { Count: > 0 } events) continue;
            events.SortStably(EventList.CompareOrder);
            var main = _mainTab.Copy(list);
            // Subs is either empty, for a single event, or matches Events index by index.
            var subs = events.Count > 1 ? new EventTab[events.Count] : [];
            var tabs = new EventTabs(kind, main, subs, [.. events]);
            main.Fill(TextExtension.GetText(row.Title), events[0].event_id, () => _SelectCategory(tabs));
            if (_icons.ElementAtOrDefault(Array.IndexOf(s_kindsOfPages, kind)) is { } icon) main.SetIcon(icon);
            if (subs.Length > 0) AddSubTabs(tabs, _subTabGroup.Copy(list));
            _tabs.Add(tabs);
        }
    }

    private void AddSubTabs(EventTabs tabs, Transform group)
    {
        // The copied group brings one tab along, which becomes sub-tab 0 and the pattern for the
        // others.
        var template = group.GetChild(0).GetComponent<EventTab>()!;
        for (var index = 0; index < tabs.Subs.Length; index++)
        {
            // Each press needs its own copy; the loop variable is shared and would stand at
            // Subs.Length by the time of a press.
            var chosen = index;
            tabs.Subs[index] = index == 0 ? template : template.Copy(group);
            tabs.Subs[index].Fill(TextExtension.GetText(tabs.Events[index].event_title), tabs.Events[index].event_id, () =>
            {
                // The category comes first, since _SelectSubCategory works on _selected. If the
                // category is open already, this call returns at once.
                _SelectCategory(tabs);
                _SelectSubCategory(chosen);
            });
        }
        group.Owner.SetActive(true);
    }

    private static void Remove(EventTabs tabs)
    {
        // The sub-tabs share one group, so destroying the parent of the first removes them all.
        if (tabs.Subs.Length > 0) Destroy(tabs.Subs[0].Transform.Parent!.Owner);
        Destroy(tabs.Main.Owner);
    }

    private void _SelectCategory(EventTabs tabs)
    {
        if (_selected == tabs) return;
        Page?.Owner.SetActive(false);
        // One that stays on could not be pressed again.
        _selected?.Subs.FirstOrDefault()?.TurnGroupOff();
        // Known before the tabs tell of it.
        (_selected, _selectedEvent) = (tabs, -1);
        tabs.Main.TurnOn();
        Page?.Owner.SetActive(true);
        var waiting = FindReward(tabs);
        // No waiting reward gives −1, which becomes event 0. As _selectedEvent was just set to −1,
        // event 0 is not turned away as already chosen.
        _SelectSubCategory(Math.Max(0, waiting));
        if (waiting >= 0) _MoveToSelectTab(tabs.Subs.ElementAtOrDefault(waiting) ?? tabs.Main);
    }

    private void _SelectSubCategory(int index)
    {
        // Also stops a tab that reports its own turning on from loading the page twice, as
        // _selectedEvent is set before TurnOn.
        if (_selected is not { } tabs || index < 0 || index == _selectedEvent) return;
        _selectedEvent = index;
        tabs.Subs.ElementAtOrDefault(index)?.TurnOn();
        var id = tabs.Events[index].event_id;
        Page?.SelectTab(id);
        _newEvents.Remove(id);
        SetTabNoti();
    }

    /// <summary>The first event of a kind whose reward waits, or −1.</summary>
    private static int FindReward(EventTabs tabs) => Array.FindIndex(tabs.Events, info => Manager.HasReward(tabs.Kind, info.event_id, info.ref_event_id));

    /// <summary>Brings a tab into sight.</summary>
    private void _MoveToSelectTab(EventTab tab)
    {
        // The layout must be up to date before heights and positions are read, as tabs may just
        // have been added.
        Canvas.UpdateAll();
        var (list, view) = (_tabScrollView.Content, _tabScrollView.Viewport);
        var room = Math.Max(0, list.Height - view.Height);
        // Centres the tab, but keeps the list within its ends. With a list of 1000 and a view of
        // 400, room is 600: a tab at −500 gives 500 − 200 = 300, one at −100 is held at 0, and one
        // at −950 at 600.
        list.AnchoredPosition = new Vector2(list.AnchoredPosition.X, Math.Clamp(-list.ToLocal(tab.Transform.Position).Y - view.Height / 2, 0, room));
    }
}
