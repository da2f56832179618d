using System.Reflection;
using System.Runtime.CompilerServices;
using Engine.UI;
using Gallery.Widgets;
using Game.Tests.World.Commanders;
using TBL.MessagePopupTable;

namespace Game.Tests.Ui;

/// <summary>What holds for each widget there is: empty as its class opens it, and filled as the gallery shows it.</summary>
public class EveryWidgetTests : UiHost
{
    /// <summary>Frames after which music that a screen ended is gone.</summary>
    private const int MusicFade = 200;

    /// <summary>Screens that miss their server ask it to lead back to the sign-in.</summary>
    public EveryWidgetTests() => new SceneObject("Main").AddComponent<Main>();

    private static IEnumerable<Type> Classes =>
        typeof(UIWidget).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(UIWidget)) && !type.IsAbstract).OrderBy(type => type.Name);

    [Fact]
    public void The_gallery_opens_every_shared_widget()
    {
        var shown = new List<Type>();
        foreach (var sample in Openings(filled: true))
        {
            sample.Open(Manager);
            shown.AddRange(Scenes.FindComponents<UIWidget>(includeInactive: true).Select(widget => widget.GetType()));
            CloseAll();
        }
        var shared = Classes.Where(type => Manager.GetWidgetData(type.Name)!.isPreLoadAsset).ToList();
        Assert.Contains(typeof(UIListPopup), shared);
        Assert.Empty(shared.Except(shown));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_widget_leaves_an_object_or_a_listener_behind(bool filled)
    {
        var openings = Openings(filled);
        // The first round makes what the managers keep for good.
        Walk(openings);
        var (objects, listeners) = (Objects(), Listeners());
        var closed = Walk(openings);
        Assert.Equal(objects, Objects());
        Assert.Equal(listeners, Listeners());

        // Whatever else a widget listened to would keep it alive. Some managers remember the last of a kind, which a third round replaces.
        Walk(openings);
        GC.Collect();
        Assert.Empty(closed.Select(widget => widget.Target?.GetType().Name).OfType<string>());
        Assert.All(Logged, entry => Assert.False(entry.Kind is LogKind.Exception, entry.Text));
        Assert.DoesNotContain(Logged, entry => entry.Text.StartsWith("UIAutoLink Error") || entry.Text.StartsWith("None Widget"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_widget_allocates_while_nothing_changes(bool filled)
    {
        var allocating = new List<string>();
        // A film changes all the time.
        foreach (var opening in Openings(filled).Where(static opening => opening.Name is not (nameof(UIIntroScene) or nameof(UIDownloadPage))))
        {
            opening.Open(Manager);
            Frames(75);
            FramesUntil(static () => Scenes.FindComponents<UISoundObject>().Count == 0);
            // What is made only once, on a slow machine as late as now, is not made again.
            if (BytesOfASecond() > 0 && BytesOfASecond() is var bytes and > 0) allocating.Add($"{opening.Name}: {bytes} B");
            CloseAll();
        }
        Assert.True(allocating.Count == 0, string.Join('\n', allocating));

        // A little longer: some look anew in each.
        long BytesOfASecond()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frames(61);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void Every_message_fits_into_its_popup()
    {
        ReadTables();
        Assert.NotEmpty(MessagePopup.Array_);
        Assert.All(MessagePopup.Array_, row =>
        {
            var id = Manager.OpenMsgPopup(row.PopUpID);
            var text = Scenes.FindComponents<UIMsgPopupBase>().Single().Transform.FindBelow("Text")!.GetComponent<TextGraphic>()!;
            Engine.UI.Canvas.UpdateAll();
            var (needed, room) = (text.PreferredHeight, text.Rect.Height);
            Manager.CloseMsgPopup(id, true);
            Frames(1);
            Assert.True(needed <= room + 0.5f && room < 500, $"Message {row.PopUpID} needs {needed} and has {room}.");
        });
    }

    private IEnumerable<Sample> Openings(bool filled)
    {
        if (!filled) return Classes.Select(type => new Sample(type.Name, "", _ => Open(type)));
        ReadTables();
        return Samples.All;
    }

    private void ReadTables()
    {
        Data.GameTables.Open(ShippedContent, FramesUntil);
        Finish(Meadow.ReadTables());
    }

    private static void Open(Type type)
    {
        var widget = Manager.OpenUI(type.Name, false);
        Assert.True(widget != null, $"{type.Name} did not open.");
        Assert.True(!widget.IsAllowBackButton || widget.IsCustomBackButtonEvent(), $"{type.Name} takes the back key, but its template binds nothing to it.");
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private List<WeakReference> Walk(IEnumerable<Sample> openings)
    {
        var opened = new List<WeakReference>();
        foreach (var opening in openings)
        {
            opening.Open(Manager);
            Frames(2);
            opened.AddRange(Scenes.FindComponents<UIWidget>(includeInactive: true).Select(widget => new WeakReference(widget)));
            CloseAll();
        }
        Frames(MusicFade);
        return opened;
    }

    private void CloseAll()
    {
        Manager.CloseAllMsgPopups(true);
        Manager.CloseAllUI(true);
        foreach (var widget in Scenes.FindComponents<UIWidget>(includeInactive: true)) Manager.CloseUI(widget, true);
        Manager.OnNetworkCommunicationProgress(false, false);
        Manager.OnLoadingProgress(false, eWorldType.Town);
        Frames(1);
    }

    /// <summary>What is listened to, so that a failure tells which event is left.</summary>
    private static string Listeners()
    {
        var table = typeof(EventTriggerManager).GetField("m_listenerTable", BindingFlags.Instance | BindingFlags.NonPublic)!;
        var listeners = (Dictionary<QXEventTriggerType, List<QXEventTrigger>>)table.GetValue(Global.EventTriggerManager)!;
        return string.Join('\n', listeners.Where(pair => pair.Value.Count > 0).Select(pair => $"{pair.Key} {pair.Value.Count}").Order());
    }

    /// <summary>All objects of all scenes by name, so that a failure tells which one stays.</summary>
    private static string Objects() => string.Join('\n', Scenes.FindComponents<Transform>(includeInactive: true).Select(transform => transform.Name).Order());
}
