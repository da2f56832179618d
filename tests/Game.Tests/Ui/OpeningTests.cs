using System.Diagnostics;
using System.Reflection;

namespace Game.Tests.Ui;

public class OpeningTests : UiHost
{
    /// <summary>Frames after which music that a screen ended is gone.</summary>
    private const int MusicFade = 200;

    [Fact]
    public void An_unknown_class_gives_its_log_line_and_nothing_else()
    {
        Assert.Null(Manager.OpenUI("UIUnknown", false));
        Assert.Null(Manager.OpenUIScene("UIUnknown"));
        Assert.Equal(2, Logged.Count(entry => entry == (LogKind.Error, "None WidgetDatas UIName[UIUnknown]")));
    }

    [Fact]
    public void Every_widget_opens_and_leaves_nothing_behind()
    {
        var names = Classes();
        Frames(2);
        foreach (var name in names) OpenAndClose(name);
        Frames(MusicFade);
        var before = (Objects(), Listeners());
        foreach (var name in names) OpenAndClose(name);
        Frames(MusicFade);
        Assert.Equal(before.Item1, Objects());
        Assert.Equal(before.Item2, Listeners());
        Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception);
        Assert.DoesNotContain(Logged, entry => entry.Text.StartsWith("UIAutoLink Error") || entry.Text.StartsWith("None Widget"));
    }

    [Fact]
    public void A_loaded_widget_opens_within_a_frame()
    {
        Manager.InitPreloadWidget();
        foreach (var name in Classes())
        {
            OpenAndClose(name);
            var best = Enumerable.Range(0, 3).Min(_ =>
            {
                var start = Stopwatch.GetTimestamp();
                var widget = Manager.OpenUI(name, true);
                Frames(1);
                var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                Manager.CloseUI(widget, true);
                Frames(1);
                return time;
            });
            Assert.True(best < 16, $"{name} takes {best:F1} ms to open.");
        }
    }

    [Fact]
    public void An_open_screen_that_does_not_change_allocates_nothing()
    {
        var idle = AllocatedByFrames();
        Manager.OpenUIScene("UIIngameScene");
        Manager.OpenMsgPopup(1);
        Manager.OpenUI("UINumberPadPopup", false);
        Assert.Equal(idle, AllocatedByFrames());
    }

    [Fact]
    public void Two_of_a_class_are_independent_and_the_first_is_found()
    {
        var first = Manager.OpenUI<UINoticePopup>(false);
        var second = Manager.OpenUI<UINoticePopup>(false);
        Assert.NotSame(first, second);
        Assert.Same(first, Manager.GetUI<UINoticePopup>());
        Manager.CloseUI<UINoticePopup>(true);
        Assert.Same(second, Manager.GetUI("UINoticePopup"));
        Assert.Equal(EUIOpenState.None, first!.OpenState);
    }

    private long AllocatedByFrames()
    {
        Frames(120);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(120);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    private static string[] Classes() =>
    [
        .. from type in typeof(UIWidget).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(UIWidget)) && !type.IsAbstract
        orderby type.Name
        select type.Name,
    ];

    private void OpenAndClose(string name)
    {
        var widget = Manager.OpenUI(name, false);
        Assert.True(widget != null, $"{name} did not open.");
        Assert.True(!widget.IsAllowBackButton || widget.IsCustomBackButtonEvent(), $"{name} takes the back key, but its template binds nothing to it.");
        Frames(1);
        Manager.CloseUI(widget, true);
        Frames(1);
    }

    /// <summary>Who listens to the event bus.</summary>
    private static int Listeners()
    {
        var table = typeof(EventTriggerManager).GetField("m_listenerTable", BindingFlags.Instance | BindingFlags.NonPublic)!;
        return ((Dictionary<QXEventTriggerType, List<QXEventTrigger>>)table.GetValue(Global.EventTriggerManager)!).Values.Sum(list => list.Count);
    }

    /// <summary>All objects of all scenes by name, so that a failure tells which one stays.</summary>
    private static string Objects() => string.Join('\n', Scenes.FindComponents<Transform>(includeInactive: true).Select(transform => transform.Name).Order());
}
