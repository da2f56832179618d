/*
 * Checks that a page left open across midnight shows what it would show if it were opened on the
 * new day. Both tests write used counts with a reset date at the coming midnight into the player's
 * record, let the page show them, then move the clock one second past that date. The first
 * compares the texts of the whole scene, the second counts marks in the dungeon popup. The tables
 * have to be open and read before a page is, and the clock may move only once the old day's state
 * has been shown.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using Game.Tests.World.Commanders;
using TBL.DungeonTable;

namespace Game.Tests.Features.Challenge;

/// <summary>Entries count by the day, also for who waits for the next one.</summary>
public sealed class NewDayTests : UiHost
{
    private static t_mwallet_exchange_to_token_limit Exchanged => RecordHost.Player.mwallet_exchange_to_token_limit;

    /// <param name="isCovered">Somebody looks at another screen as midnight passes.</param>
    [Theory]
    [InlineData(nameof(UIChallengeModePage), eResetDateType.PvePlayCount, (int)ePveType.Velmarch)]
    [InlineData(nameof(UIVelmarchLobbyScene), eResetDateType.PvePlayCount, (int)ePveType.Velmarch)]
    [InlineData(nameof(UIChallengeTowerLobbyScene), eResetDateType.PvePlayCount, (int)ePveType.ChallengeTower)]
    [InlineData(nameof(UIChallengeTowerLobbyScene), eResetDateType.PvePlayCount, (int)ePveType.ChallengeTower, true)]
    [InlineData(nameof(UIDailyDungeonLobbyScene), eResetDateType.PvePlayCount, (int)ePveType.DailyDungeon, true)]
    [InlineData(nameof(UIPvpModeScene), eResetDateType.PvPPlayCount, (int)ePVPType.CrimsonBattle)]
    [InlineData(nameof(UIPVPCrimsonBattleScene), eResetDateType.PvPPlayCount, (int)ePVPType.CrimsonBattle, true)]
    [InlineData(nameof(UIPvpHonorScene), eResetDateType.PvPPlayCount, (int)ePVPType.Honor, true)]
    [InlineData(nameof(UIExchangeScene))]
    [InlineData(nameof(UIExchangeScene), eResetDateType.None, 0, true)]
    public void At_midnight_an_open_page_offers_what_the_new_day_allows(string screen, eResetDateType type = eResetDateType.None, int id = 0, bool isCovered = false)
    {
        Data.GameTables.Open(ShippedContent, FramesUntil);
        Finish(Meadow.ReadTables());
        new SceneObject("Main").AddComponent<Main>();
        RecordHost.Player.character.level = 60;
        var midnight = NetworkDevice.Now.Date.AddDays(1);
        // What has just opened is marked the first time.
        Read();
        // The first reading is thrown away and only the second is kept for comparison, so that
        // marks for what has just opened don't make a difference later.
        var fresh = Read();
        // The exchange cases add this entry too, with type None and id 0. What they test is set by
        // the two fills below, which run for each case.
        RecordHost.Player.reset_date_list.Add(new t_reset_date { type = type, id = id, count = 99, reset_date = midnight });
        Array.Fill(Exchanged.exchange_count, 3);
        Array.Fill(Exchanged.reset_date, midnight);
        // This reading leaves the page open for midnight. It must differ from the fresh one: if
        // used counts changed nothing on the page, the last comparison would hold even without a
        // refresh.
        Assert.NotEqual(fresh, Read(closes: false));
        if (isCovered) Manager.OpenUIScene<UIPetScene>();
        Frames(2);
        NetworkDevice.SetNow(midnight.AddSeconds(1));
        Frames(2);
        // The covering scene goes only after the date has changed, so the page has to catch up
        // although it was not in front at midnight.
        if (isCovered) Manager.CloseScene(false, false);
        Frames(2);
        var shown = ReadAll();
        // The open page was read before this call opens the screen anew, so the expected texts
        // come from a page that has known only the new day.
        Assert.Equal(Read(), shown);

        string Read(bool closes = true)
        {
            Assert.NotNull(Manager.OpenUIScene(screen));
            Frames(2);
            var texts = ReadAll();
            if (closes) Manager.MoveTopUI();
            return texts;
        }
    }

    [Fact]
    public void At_midnight_who_chooses_a_dungeon_sees_that_it_pays_in_full_again()
    {
        Data.GameTables.Open(ShippedContent, FramesUntil);
        Finish(Meadow.ReadTables());
        var midnight = NetworkDevice.Now.Date.AddDays(1);
        // Each dungeon has one entry used in both of its counts, and both run out at midnight.
        RecordHost.Player.dungeon = [.. DungeonInfo.Array_.Select(row => new t_dungeon { id = row.DungeonID, entry_count = [1, 1], reset_date = [midnight, midnight] })];
        var popup = Manager.OpenUI<UISelectDungeonPopup>(false)!;
        Frames(2);
        var left = CountLeft();
        NetworkDevice.SetNow(midnight.AddSeconds(1));
        Frames(2);
        // One more mark has to be enabled than before, without the popup being opened again.
        Assert.Equal(left + 1, CountLeft());

        int CountLeft() => popup.Owner.GetComponentsInChildren<Image>().Count(static mark => mark is { Name: "Left", Enabled: true });
    }

    private static string ReadAll() => string.Join(' ', Manager.GetCurScene()!.Owner.GetComponentsInChildren<TextGraphic>().Select(static text => text.Text));
}
