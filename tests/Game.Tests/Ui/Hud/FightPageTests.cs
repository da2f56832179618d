/*
 * Drives the widgets of the fight page and reads back what a player would see: blow counter,
 * target panel, boss gauge, messages, buffs and the health warning. A test raises an event or
 * changes a character of the field that the base class built, steps some frames so that the
 * widgets catch up, and then reads texts, positions and active flags by path. Tests that need
 * another page swap it with CloseHUD, OpenHUD and Init, in that order, before they fetch its
 * parts. The two tests on wording call BuffTexts directly.
 */
using System.Numerics;
using Engine.UI;

namespace Game.Tests.Ui.Hud;

/// <summary>What the page over a fight tells of blows, targets and buffs.</summary>
public sealed class FightPageTests : FightHost
{
    private const int Sexton = 2010, Weathercock = 2021;

    [Fact]
    public void Blows_are_counted_until_none_comes_for_a_while()
    {
        var counter = Part<IngameComboWidget>(eHUDName.Combo);
        var count = counter.Transform.Find("Way/Pulse/Count")!.Owner.GetComponent<TextGraphic>()!;
        // The counter has to be hidden before the first blow, so that the count starts from
        // nothing.
        Frames(150);
        Assert.False(counter.Owner.Active);
        Strike();
        var plain = count.Color;
        // With the blow before, these make 19, the last count in the plain colour; the twentieth
        // changes it.
        for (var i = 0; i < 18; i++) Strike();
        Assert.Equal(("19", plain), (count.Text, count.Color));
        Strike();
        Assert.Equal("20", count.Text);
        Assert.NotEqual(plain, count.Color);

        // A pause of 110 frames keeps the count going and one of 122 starts it anew, so the limit
        // lies between the two.
        Frames(110);
        Strike();
        Assert.Equal("21", count.Text);
        Frames(122);
        Strike();
        Frames(30);
        Assert.Equal(("1", true), (count.Text, counter.Owner.Active));
        Frames(180);
        Assert.False(counter.Owner.Active);

        // The event carries no number: the widget does the counting.
        static void Strike() => Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerChangeComboCount);
    }

    [Fact]
    public void A_target_is_framed_and_named()
    {
        var frame = Part<TargetEnemyWidget>(eHUDName.TargetEnemy);
        // The frame is judged by its own object, but the target info by its Panel child, which is
        // what gets switched.
        var panel = Part<UITargetInfoWidget>(eHUDName.TargetInfo).Transform.Find("Panel")!.Owner;
        Assert.Equal((false, false), (frame.Owner.Active, panel.Active));
        Own.SetTargetCharacter(Crab, false, false);
        Frames(2);
        Assert.Equal((true, true), (frame.Owner.Active, panel.Active));
        Assert.Equal("Tide Crab", panel.Transform.Find("Plain/Line/Name")!.Owner.GetComponent<TextGraphic>()!.Text);
        Own.SetTargetCharacter(null, false, false);
        Frames(1);
        Assert.Equal((false, false), (frame.Owner.Active, panel.Active));
    }

    [Fact]
    public void A_boss_is_named_as_any_target_where_the_page_has_no_gauge_for_it()
    {
        var peer = Meadow.MonsterOf(Sexton, new Vector3(0, 0, 6));
        peer.is_boss = true;
        var boss = Meadow.Enter<Monster>(peer);
        // The hunting field's page shows a boss in the ordinary target panel, just like the crab.
        Assert.Equal(["The Sexton", "Tide Crab"], NamesAimedAt());

        Global.UIManager.CloseHUD();
        Global.UIManager.OpenHUD<UIDungeonHUD>();
        Global.UIManager.hud!.Init();
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.AppearBoss, boss);
        // On the dungeon page, once a boss has been announced, the panel stays hidden for both
        // targets, the crab included.
        Assert.Equal(["", ""], NamesAimedAt());

        string[] NamesAimedAt() => [.. ((Commander[])[boss, Crab]).Select(NameAimedAt)];

        string NameAimedAt(Commander target)
        {
            Own.SetTargetCharacter(target, false, false);
            Frames(2);
            var panel = Part<UITargetInfoWidget>(eHUDName.TargetInfo).Transform.Find("Panel")!;
            // The panel has several gauges as children. Single throws unless one alone is active,
            // so two names at once fail the test; a hidden panel gives an empty string.
            return panel.Owner.Active ? panel.Children.ToArray().Single(gauge => gauge.Owner.Active).Find("Line/Name")!.Owner.GetComponent<TextGraphic>()!.Text : "";
        }
    }

    [Fact]
    public void Two_quick_presses_of_the_back_key_that_skip_a_film_do_not_ask_whether_to_leave()
    {
        Global.UIManager.CloseHUD();
        Global.UIManager.OpenHUD<UIRaidHUD>();
        Global.UIManager.hud!.Init();
        Global.UIManager.OpenUIScene<UISkipScene>()!.Init(static _ => { });
        Frames(30);
        Hand.Press(Key.Escape);
        Frames(4);
        // Comes four frames after the press that skips the film and must not count as a wish to
        // leave. After thirty more frames the same key does ask.
        Hand.Press(Key.Escape);
        Frames(4);
        Assert.False(Global.UIManager.IsAsking);
        Frames(30);
        Hand.Press(Key.Escape);
        Frames(4);
        Assert.True(Global.UIManager.IsAsking);
    }

    [Fact]
    public void Of_several_bosses_the_gauge_names_the_one_that_is_aimed_at()
    {
        Global.UIManager.CloseHUD();
        Global.UIManager.OpenHUD<UIVelmarchHUD>();
        Global.UIManager.hud!.Init();
        Frames(1);
        // ConvertAll runs at once, so both bosses have been announced before either is aimed at. A
        // lazy Select would announce and aim in turn, and a gauge that merely shows the newest
        // boss would pass.
        var bosses = Array.ConvertAll([Sexton, Weathercock], row =>
        {
            var peer = Meadow.MonsterOf(row, new Vector3(0, 0, 6));
            peer.is_boss = true;
            var boss = Meadow.Enter<Monster>(peer);
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.AppearBoss, boss);
            return boss;
        });
        Assert.Equal(bosses.Select(static boss => boss.DisplayName), bosses.Select(NameAimedAt));

        string NameAimedAt(Monster boss)
        {
            Own.SetTargetCharacter(boss, false, false);
            Frames(2);
            return Part<UIBossHUD>(eHUDName.BossHpGauge).Transform.FindBelow("Name")!.Owner.GetComponent<TextGraphic>()!.Text;
        }
    }

    [Fact]
    public void A_boss_can_be_read_below_a_notice()
    {
        var lines = Part<UIScreenMessageWidget>(eHUDName.ScreenMessage);
        lines.AddScreenMessageText(InGameTextMsgType.State, "Get away from the bell!", 9, 0, false);
        lines.AddScreenMessageText(InGameTextMsgType.Notice, "Your bag is full.", 1, 0, false);
        Frames(5);
        // While both lines show, the warning sits below the notice with at most 20 units between
        // them.
        Assert.InRange(Gap(), 0, 20);
        Frames(120);
        // Later the warning has moved up: its top is above the lower edge that the notice had or
        // has.
        Assert.True(Gap() < 0);

        float Gap()
        {
            var (notice, warning) = ((Rect)lines.Transform.Find("Notice")!, (Rect)lines.Transform.Find("State")!);
            // Y grows upwards and the anchored position is taken as the top edge, so this is the
            // space from the notice's lower edge to the warning's top.
            return notice.AnchoredPosition.Y - notice.SizeDelta.Y - warning.AnchoredPosition.Y;
        }
    }

    [Fact]
    public void What_a_boss_is_about_to_do_can_be_read_as_a_catch_brings_a_new_level()
    {
        var lines = Part<UIScreenMessageWidget>(eHUDName.ScreenMessage);
        lines.AddScreenMessageText(InGameTextMsgType.State, "Old Pincer raises its claws!", 9, 0, false);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerLevelup, 1);
        var notices = Part<UIQuestNotice>(eHUDName.QuestNotice);
        notices.OnNotice("Catch Wicklings 6/10");
        Frames(5);
        // Makes sure that the celebration is up, as the positions below matter only while all
        // three compete for room.
        Assert.NotNull(UILevelUpWidget.Shown);
        var warning = (Rect)lines.Transform.Find("State")!;
        // The top of the quest notice must lie under the lower edge of the warning.
        Assert.True(((Rect)notices.Transform).AnchoredPosition.Y < warning.AnchoredPosition.Y - warning.SizeDelta.Y);
    }

    [Fact]
    public void Who_lies_there_reads_why_he_cannot_do_something_above_how_he_gets_up()
    {
        Own.Battle.Die(-1);
        Global.UIManager.hud!.SetActiveReviveWidget(true);
        Own.TellWhyNot(Own.Battle.WhyNotMove());
        Frames(5);
        // Single also demands that no second message line is active.
        var line = (Rect)Part<UIScreenMessageWidget>(eHUDName.ScreenMessage).Transform.Children.ToArray().Single(static line => line.Owner.Active);
        var revival = (Rect)Part<UIHuntingFieldReviveHUD>(eHUDName.ReviveHuntingField).Transform;
        Assert.True(revival.Owner.Active);
        // The two rectangles belong to different widgets, so the line's lower corner goes through
        // world space into the revival panel's own space before heights are compared.
        Assert.True(revival.ToLocal(line.ToWorld(new Vector3(line.Min, 0))).Y > revival.Max.Y);
    }

    [Fact]
    public void The_newest_buffs_are_named_and_a_group_only_once()
    {
        var notices = Part<UIBuffIconWidget>(eHUDName.BuffIcon);
        // Id 7 comes twice. Together with the call below, six calls must leave just three rows,
        // read in the order of the children.
        foreach (var id in (int[])[7, 8, 9, 7, 1]) notices.SetNewBuff(BuffOf(id, 60));
        notices.SetNewBuff(BuffOf(2, 0));
        Assert.Equal(["Stunned", "Lamp Oil", "Sailor's Broth"], Names());
        Frames(200);
        Assert.Empty(Names());

        // Hidden rows stay among the children, so they are filtered out before the names are read.
        string[] Names() =>
            [.. notices.Transform.Children.ToArray().Where(row => row.Owner.Active).Select(row => row.Find("Name")!.Owner.GetComponent<TextGraphic>()!.Text)];
    }

    [Fact]
    public void Buffs_are_listed_for_as_long_as_one_presses_on_them()
    {
        var row = Part<UIPlayerHUD>(eHUDName.PlayerHUD).Owner.GetComponentInChildren<BuffTooltipPointHandler>()!;
        // With no buff to list, a press opens no tooltip.
        row.OnPointerDown(null!);
        Assert.Null(Global.UIManager.GetUI<BuffToolTip>());
        var buff = BuffOf(7, 60);
        (buff.buffName, buff.buffDesc) = ("Lamp Fuel", "Burns");
        // Adding to the list alone tells the page nothing; the event that follows makes it redraw
        // the icons.
        Own.Battle.BuffList.Add(new(buff, new Buff { stackCount = 2, remainTime = 60 }));
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateBuffIcon, Own);
        Assert.Equal(("2", true), (TextOf(row, "B1/Stacks"), row.Transform.Find("B1")!.Owner.Active));

        // The nearest press handler above the icon is the row, so a press on an icon reaches the
        // row as well.
        Assert.Same(row, row.Transform.Find("B1")!.Owner.GetComponentInParent<IPointerDown>());
        row.OnPointerDown(null!);
        Assert.Equal("Lamp Fuel : Burns", TextOf(Global.UIManager.GetUI<BuffToolTip>()!, "Place/Box/Text"));
        row.OnPointerUp(null!);
        // The tooltip is gone one frame after the release.
        Frames(1);
        Assert.Null(Global.UIManager.GetUI<BuffToolTip>());

        static string TextOf(Component widget, string path) => widget.Transform.Find(path)!.Owner.GetComponent<TextGraphic>()!.Text;
    }

    [Fact]
    public void Little_health_warns_until_the_character_has_fallen()
    {
        var warning = Part<UIPlayerHUD>(eHUDName.PlayerHUD).Transform.Parent!.GetChild(0).Owner;
        // A share of 0 is below the warning's limit too, yet it must hide the warning, as the
        // character has fallen.
        foreach (var (share, isShown) in ((float, bool)[])[(0.5f, false), (0.2f, true), (0, false)])
        {
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerChangeHP, share);
            Assert.Equal(isShown, warning.Active);
        }
    }

    /// <summary>
    /// 3725 is 3600 + 120 + 5. Larger units that are zero are left out, and a negative rest reads 0
    /// s.
    /// </summary>
    [Fact]
    public void Time_left_is_told_by_its_largest_unit() =>
        Assert.Equal(["1 h 2 min 5 s", "1 min 1 s", "59 s", "0 s"], ((int[])[3725, 61, 59, -4]).Select(seconds => BuffTexts.TimeLeft(TimeSpan.FromSeconds(seconds))));

    [Fact]
    public void A_description_has_all_the_numbers_that_it_names()
    {
        var buff = new BuffInfo { buffDesc = "{0:0%} and {2}" };
        // Without any numbers the text comes back with its placeholders as they are.
        Assert.Equal("{0:0%} and {2}", BuffTexts.Describe(buff));
        buff.activeBuffInfo.type = eActiveBuffType.Stun;
        buff.activeBuffInfo.value = 0.5f;
        // The active value fills {0}, and the missing {2} is filled with 0 instead of making the
        // format throw.
        Assert.Equal("50% and 0", BuffTexts.Describe(buff));
        foreach (var value in (float[])[0.1f, 2, 3, 4]) buff.statInfos.Add(new StatInfo { type = eStatType.AttackPower, value = value });
        // The stat values now take the places from {0} on, ahead of the active 0.5: 0.1 reads 10%
        // and the third value, 3, fills {2}.
        Assert.Equal("10% and 3", BuffTexts.Describe(buff));
    }

    /// <summary>
    /// The end is counted from the network clock, so 0 seconds gives a buff that is over at once.
    /// </summary>
    private static BuffInfo BuffOf(int id, int seconds) => new() { TableIDX = id, endTime = NetworkDevice.Now.AddSeconds(seconds) };
}
