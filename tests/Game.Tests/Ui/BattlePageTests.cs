/*
 * Checks the battle page that carries the HUD parts: how it finds, updates and ends them, how it
 * adds up changes of power, and how it queues screen messages. The first test builds a bare page
 * around a counting Part; the others open the town HUD through Manager and read the texts it
 * shows.
 */
namespace Game.Tests.Ui;

public class BattlePageTests : UiHost
{
    [Fact]
    public void The_page_finds_drives_and_ends_its_parts()
    {
        var root = new SceneObject("Page");
        // Kept inactive while it is built, so that the page wakes only after the part is in place
        // and has its eName.
        root.SetActive(false);
        var part = new SceneObject("Minimap", root.Transform).AddComponent<Part>();
        part.eName = eHUDName.Minimap;
        var page = root.AddComponent<UIBaseBattlePage>();
        root.SetActive(true);

        Assert.Same(part, page.GetChildHUD<Part>(eHUDName.Minimap));
        Assert.Null(page.GetChildHUD<Part>(eHUDName.Chat));
        // This update comes before Init and must not reach the part: two calls are made, yet
        // Updates ends at 1.
        page.OnUpdate(0.1f);
        page.Init();
        page.OnUpdate(0.1f);
        EngineObject.Destroy(root);
        Frames(1);
        Assert.Equal((1, 1), (part.Updates, part.Ends));
        Assert.DoesNotContain(Logged, entry => entry.Kind == LogKind.Exception);
    }

    [Fact]
    public void Changes_of_power_that_are_held_back_show_as_one()
    {
        Manager.OpenHUD<UITownHUD>();
        Frames(1);
        var page = Manager.GetHUD()!;
        page.SetChangeBattlePowerPopupPending(true);
        foreach (var change in (int[])[10, 5, -3]) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.BattlePowerChanged, change);
        // Asking again to hold back must neither show nor drop what has gathered: 10 + 5 - 3 still
        // gives +12 on release.
        page.SetChangeBattlePowerPopupPending(true);
        Assert.Null(Manager.GetUI<UIStatUpWidget>());

        page.SetChangeBattlePowerPopupPending(false);
        Assert.Equal("+12", TextOf(Manager.GetUI<UIStatUpWidget>()!, "Line/Delta"));
        // Long enough for the widget to close by itself.
        Frames(130);
        Assert.Null(Manager.GetUI<UIStatUpWidget>());
    }

    [Fact]
    public void A_message_waits_for_the_one_before_unless_it_clears_the_line()
    {
        Manager.OpenHUD<UITownHUD>();
        var page = Manager.GetHUD()!;
        page.Init();
        Frames(2);
        Say("One", clear: false);
        Say("Two", clear: false);
        Assert.Equal("One", Line());
        // Clearing takes the line from "One" at once and also passes over "Two", which was still
        // waiting.
        Say("Three", clear: true);
        Assert.Equal("Three", Line());

        void Say(string text, bool clear)
        {
            // The frames let the widget take up the message before Line reads it.
            page.AddScreenMessageText(InGameTextMsgType.Notice, text, 5, 0, clear);
            Frames(2);
        }

        string Line() => TextOf(page.GetChildHUD<UIScreenMessageWidget>(eHUDName.ScreenMessage)!, "Notice/Text");
    }

    private sealed class Part : UIHUD
    {
        public int Updates { get; private set; }

        public int Ends { get; private set; }

        public override void OnUpdate(float deltaTime) => Updates++;

        public override void FinalizeHUD()
        {
            base.FinalizeHUD();
            Ends++;
        }
    }
}
