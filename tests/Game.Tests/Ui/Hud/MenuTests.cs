/*
 * Drives the shortcut bar and the quick menu through key presses, clicks and direct calls, then
 * reads back which screens are open and what their widgets show. Bar and OpenMenu look their
 * widgets up anew at each use, so OpenMenu is null whenever the menu is closed. Each test first
 * writes the records it needs into shared managers and tables. A change there reaches the bar only
 * through a later call such as SetGameMode, CheckIndicate or a triggered event, so that call has
 * to follow the change.
 */
using DB;
using DB.game;
using DB.game.guild;
using Engine.UI;
using Game.Tests.Features.Map;
using MultiGame;
using Shared;
using TBL.GameModeTable;
using TBL.GuildTable;

namespace Game.Tests.Ui.Hud;

/// <summary>The doors at the lower edge of the screen, and the menu behind the last of them.</summary>
public sealed class MenuTests : MapHost
{
    private const string Shop = "UIShopScene", Forge = "UIForgePage";

    private static UIShortcutWidget Bar => Global.UIManager.FindChildHUD<UIShortcutWidget>(eHUDName.Shortcut)!;

    private static UIQuickMenuPage? OpenMenu => Global.UIManager.GetUI<UIQuickMenuPage>();

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    [Fact]
    public void OnlyScreensThatExistHaveADoor()
    {
        // The bar rebuilds its doors in SetGameMode, so each change to the screen data is followed
        // by that call before the texts are read.
        Draw(Shop, isDrawn: false);
        Bar.SetGameMode(Ingame.TblGameMode);
        Assert.DoesNotContain("Shop", Texts(Bar));
        Draw(Shop, isDrawn: true);
        Bar.SetGameMode(Ingame.TblGameMode);
        Assert.Contains("P", Texts(Bar));
        // A mode with one way only: the way out.
        Bar.SetGameMode(GameMode.Map_[301]);
        Assert.Single(Bar.Owner.GetComponentsInChildren<Button>());
    }

    [Fact]
    public void TheMenuComesAndGoesByItsKeyAndTakesTheBarsPlace()
    {
        var row = Find(Bar, "Row")!;
        Hand.Press(Key.O);
        Frames(30);
        Assert.NotNull(OpenMenu);
        // The row is put away by a scale of 0 and brought back by 1. The 30 frames let that change
        // run to its end, since the exact values are compared.
        Assert.Equal(0, row.LocalScale.X);
        Hand.Press(Key.O);
        Frames(30);
        Assert.Null(OpenMenu);
        Assert.Equal(1, row.LocalScale.X);

        Bar.OnTapMainMenu();
        Frames(1);
        // A click at (5, 5) has to end the menu just as its key does, and the row must come back
        // with it.
        Click(new(5, 5));
        Frames(30);
        Assert.Equal((null, 1), (OpenMenu, row.LocalScale.X));
    }

    [Fact]
    public void ADoubleClickOpensTheBagAndDoesNotCloseItAgain()
    {
        Frames(2);
        Click(Bar, "S2");
        // No frame runs between these two clicks, so the second must be taken as part of the
        // first. Only the click that comes 30 frames later closes the page.
        Click(Bar, "S2");
        Assert.NotNull(Global.UIManager.GetUI<UIInventoryEquipPage>());
        Frames(30);
        Click(Bar, "S2");
        Assert.Null(Global.UIManager.GetUI<UIInventoryEquipPage>());
    }

    /// <summary>The first press would close what nobody sees.</summary>
    [Fact]
    public void WhoAsksForHisCharacterBehindTheChatSeesIt()
    {
        Hand.Press(Key.C);
        Frames(2);
        var chat = Global.UIManager.OpenUI<UIChattingWidget>(false)!;
        Frames(2);
        // The page is still open here, but the chat lies over it. This press therefore has to
        // bring the page forward and put the chat away, and only the next one closes the page and
        // gives the chat back.
        Hand.Press(Key.C);
        Frames(2);
        Assert.NotNull(Global.UIManager.GetUI<UIInventoryCharPage>());
        Assert.False(chat.Owner.Active);
        Hand.Press(Key.C);
        Frames(2);
        Assert.Null(Global.UIManager.GetUI<UIInventoryCharPage>());
        Assert.True(chat.Owner.Active);
    }

    [Fact]
    public void ALockedFeatureTellsWhyAndANewOneStandsOutOnce()
    {
        Draw(Forge, isDrawn: true);
        RecordHost.Player.character.level = 1;
        Bar.OnTapMainMenu();
        Frames(1);
        Click(OpenMenu!, "Forge");
        // The click on the locked entry leaves the menu open, and the loop below relies on that
        // when it closes the menu first.
        Assert.NotNull(OpenMenu);
        AssertTold("level 3");
        Global.UIManager.CloseAllMsgPopups(true);

        RecordHost.Player.character.level = 3;
        // The first opening at level 3 marks the entry as new and the second does not.
        // CheckIndicate runs while the menu is closed, before each opening.
        foreach (var isNew in (bool[])[true, false])
        {
            OpenMenu!.OnClose(true);
            Frames(1);
            Bar.CheckIndicate();
            Bar.OnTapMainMenu();
            Frames(1);
            Assert.Equal(isNew, Find(Find(OpenMenu!, "Forge")!, "New") is not null);
        }
    }

    [Fact]
    public void WhatMayLeadElsewhereAsksFirst()
    {
        Draw("UIItemConvertScene", isDrawn: true);
        RecordHost.Player.character.level = 30;
        Bar.OnTapMainMenu();
        Frames(1);
        Click(OpenMenu!, "Barter");
        AssertTold("Open Barter?");
    }

    /// <summary>
    /// With room for 60, 56 taken (93.3 %) keeps the icon white, while 57 (95 %) and 59 colour it.
    /// The change therefore comes with the 57th item.
    /// </summary>
    [Theory]
    [InlineData(56, false)]
    [InlineData(57, true)]
    [InlineData(59, true)]
    public void ABagThatFillsChangesItsColour(int taken, bool isWarning)
    {
        Draw(nameof(UIInventoryEquipPage), isDrawn: true);
        Bar.SetGameMode(Ingame.TblGameMode);
        var me = RecordHost.Player;
        me.inventory.Clear();
        // Both lists are emptied, so that the items added below are all that count and the result
        // rests on the number taken alone.
        me.consume_inventory.Clear();
        Assert.Equal(60, me.character.MaxInventoryCount);
        for (var i = 0; i < taken; i++) me.consume_inventory.Add(new t_consume_item());
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateInventory);
        var icon = Find(Find(Bar, "S2")!, "Icon")!.GetComponent<Image>()!;
        Assert.Equal(isWarning, icon.Color != Color.White);
    }

    /// <summary>
    /// The reminder needs a war that is on and not yet over. Each other pair here gets the plain
    /// question.
    /// </summary>
    [Theory]
    [InlineData(true, false, "The fight for the mine is on")]
    [InlineData(true, true, "Leave this place")]
    [InlineData(false, false, "Leave this place")]
    public void WhoLeavesAMineIsRemindedOfTheWar(bool isAtWar, bool isOver, string question)
    {
        (Ingame.WorldType, Ingame.IngameID) = (eWorldType.Guild, GuildZone.Array_.First(zone => zone.ZoneType == eGuildZoneType.Mine).ID);
        (GuildManager.MineWarInfo._isInMineWar, GuildManager.MineWarInfo._isEnd) = (isAtWar, isOver);
        Bar.SetGameMode(GameMode.Map_[101]);
        Bar.SetReturnTownPopup();
        AssertTold(question);
        // The war may end before he answers.
        Assert.NotNull(Global.UIManager.OpenUIScene("UIGuildMineWarScoreResult"));
        Assert.False(Global.UIManager.IsAsking);
    }

    /// <summary>
    /// The date of the fight is a number of the form year, month, day: 20260103 is the day set on
    /// the clock below and brings one call, the day before brings none.
    /// </summary>
    [Theory]
    [InlineData(20260103, 1)]
    [InlineData(20260102, 0)]
    public void WhoSignsInWhileTheGuildFightsForAMineIsCalled(int lastFight, int calls)
    {
        // The clock is set five minutes past the opening time before the guild's tables are handed
        // over, because the call is decided from both.
        NetworkDevice.SetNow(new DateTime(2026, 1, 3) + MineWarTimes.Rules.OpenTime + TimeSpan.FromMinutes(5));
        var guild = GuildTables.Create();
        (guild.info.guild_uid, guild.guild_mine_matching.date) = (1, lastFight);
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        Frames(2);
        Assert.Equal(calls, Global.ChatManager.MessagesOf(eChatType.System).Count(static line => line.message.Contains("mine", StringComparison.Ordinal)));
    }

    /// <summary>
    /// An empty path stands for a screen that does not exist, any other text for one that does. The
    /// entry itself must be known, or the lookup gives null and the test fails here.
    /// </summary>
    private static void Draw(string screen, bool isDrawn) => Global.UIManager.GetWidgetData(screen)!.widgetPath = isDrawn ? "-" : "";
}
