/*
 * Plays the client's side of the guardian race without a server: the manager that keeps runners
 * and stakes, and the festival page that shows them. Each test calls the manager's handlers as the
 * network would and reads the outcome from the manager or the page. Race() builds a manager inside
 * a level and puts it into the cheering state of race 1, while the first test uses a bare one to
 * control the order in which messages arrive. Track answers the fetch of results where a test
 * needs one.
 */
using DB.account;
using DB.festival;
using Engine.UI;
using Game.Tests.Ui;
using MultiGame;
using MultiGame.GuardianRun;
using Protocol.Tests.Tables;
using Shared;
using TBL.GuardianRun;
using TBL.Message_UI;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game.Tests.Features.GuardianRun;

/// <summary>What the client knows of the guardians' race.</summary>
public sealed class RaceTests : UiHost
{
    /// <summary>
    /// The race that counts in the first test; stakes for the races before and after it are mixed
    /// in and must be left out.
    /// </summary>
    private const int Present = 5;

    [Fact]
    public void Runners_keep_what_the_player_has_put_on_them()
    {
        Rows.Set<GuardianRow>("ID=1", "ID=2");
        Rows.Set<GuardianRunSequence>("ID=1 GuardianID=1 EntryNumber=7", "ID=2 GuardianID=2 EntryNumber=8");
        Rows.Set<BaseValue>("ExchangeCostValue=100");
        var race = new SceneObject("Race").AddComponent<GuardianFestivalGameManager>();
        // The player comes in: first his stakes are told, then the race, then the runners come.
        race.OnGuardianRunEncouragements([Stake(Present - 1, 0, 900), Stake(Present, 1, 200), Stake(Present, 1, 100)]);
        // The stakes are already there when the race's index becomes known, and the runners come
        // later still, so the counts only come out if the stakes are kept until then.
        race.UpdateFestivalChannelInfo(Cheering(Present));
        race.AddRunnerInfo(Runner(11, 1, lane: 1));
        race.AddRunnerInfo(Runner(12, 2, lane: 0));
        // Runner 11 comes a second time under the same scene ID. It must neither stand in the list
        // twice nor lose its cheers.
        race.AddRunnerInfo(Runner(11, 1, lane: 1));
        // One cheer costs 100, so lane 1 has (200 + 100) / 100 = 3. The 900 on lane 0 belongs to
        // race 4 and counts nothing. Lane 0 comes first although its runner was added later.
        Assert.Equal([(0, 0), (1, 3)], Cheers());
        Assert.True(race.HavingEncourage);
        // A new list replaces the old one: lane 1 has 500 / 100 = 5 and not 3 + 5, lane 0 has 1,
        // and the 300 for race 6 is left out.
        race.OnGuardianRunEncouragements([Stake(Present, 1, 500), Stake(Present, 0, 100), Stake(Present + 1, 0, 300)]);
        Assert.Equal([(0, 1), (1, 5)], Cheers());

        IEnumerable<(int Lane, int Count)> Cheers() => race.RunnerInfos.Select(static runner => (runner.laneNumber, runner.encourageTotalCount));
    }

    [Fact]
    public void Behind_the_shop_the_list_of_runners_goes_on_with_the_race()
    {
        Rows.Set<GuardianRow>("ID=1");
        Rows.Set<GuardianRunSequence>("ID=1 GuardianID=1 EntryNumber=7");
        var race = Race();
        var page = Manager.OpenUIScene<UIGuardianFestival>()!;
        page.SetTab(1);
        var first = page.Transform.Find("Body/Content/Pages/Where/List/R1")!.Owner;
        Assert.False(first.Active);
        page.ForceHide();
        var runner = Runner(11, 1, lane: 0);
        // Both the runner and its event arrive while the page is hidden, so the row shows up only
        // if the page does not miss what happens meanwhile.
        race.AddRunnerInfo(runner);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.Add, runner);
        page.RestoreFromForceHidden();
        Assert.True(first.Active);
    }

    /// <summary>Whoever lacks the gold goes to the shop, and other runners stand in the lanes when he comes back.</summary>
    [Fact]
    public void What_was_not_cheered_in_time_is_forgotten_behind_the_shop()
    {
        var race = Race();
        var page = Manager.OpenUIScene<UIGuardianFestival>()!;
        var cheers = page.GetComponentInChildren<UIGuardianFestival_Encourage>()!;
        cheers.AddEncourageCount(0, 3);
        // Three cheers at the 100 each that Race() sets as the exchange cost.
        Assert.Equal(300, cheers.GetAddEncourageCost());
        page.ForceHide();
        // The index goes from 1 to 2 while the page is hidden, so the three cheers chosen for race
        // 1 must not be charged to the runners of race 2.
        race.UpdateFestivalChannelInfo(Cheering(2));
        page.RestoreFromForceHidden();
        Assert.Equal(0, cheers.GetAddEncourageCost());
    }

    [Fact]
    public void Results_can_be_fetched_again_after_a_while_also_behind_another_tab_or_the_shop()
    {
        var page = Manager.OpenUIScene<UIGuardianFestival>()!;
        page.SetTab(2, true);
        Frames(2);
        var refresh = page.GetComponentInChildren<UIGuardianFestival_Result>()!.Transform.FindBelow("BtnRefresh")!.GetComponent<Button>()!;
        Assert.True(refresh.Interactable);
        refresh.OnClick.Invoke();
        Frames(2);
        page.SetTab(1, true);
        page.SetTab(2, true);
        Frames(2);
        // The lock must outlast a change of tabs, otherwise going to and fro would allow another
        // fetch at once.
        Assert.False(refresh.Interactable);
        page.ForceHide();
        // The lock has to end within 5.1 seconds of real time. They pass while the page is hidden,
        // so it cannot depend on the page being updated.
        Thread.Sleep(5100);
        page.RestoreFromForceHidden();
        Frames(2);
        Assert.True(refresh.Interactable);
    }

    [Fact]
    public void Whoever_reads_the_results_as_his_race_is_settled_finds_it_there()
    {
        Rows.Set<GuardianRow>("ID=1");
        Rows.Set<GuardianRunSequence>("ID=1 GuardianID=1 EntryNumber=7");
        var race = Race();
        var track = new Track();
        // The connection stands before the page opens, so that its fetch of results already
        // reaches the track.
        Finish(Connect());
        var page = Manager.OpenUIScene<UIGuardianFestival>()!;
        page.SetTab(2, true);
        Frames(5);
        Assert.Empty(Listed());
        race.AddRunnerInfo(Runner(11, 1, lane: 0));
        race.OnGuardianRunEncouragements([Stake(1, 0, 100)]);
        // Set before the message, because the page fetches again when it hears of the next race;
        // the other way round it could still get the empty list.
        track.Settled = true;
        race.UpdateFestivalChannelInfo(new SelectRunnerState { State = eGuardianRunChannelState.SELECTING_RUNNERS, PlayIndex = 2 });
        Frames(5);
        Assert.Single(Listed());

        List<RaceResultRow> Listed() => page.Owner.GetComponentsInChildren<RaceResultRow>();

        System.Collections.IEnumerator Connect()
        {
            yield return Global.NetworkDevice.SetGameChannelRoomPrx(track, localServer: true);
        }
    }

    [Fact]
    public void Whoever_hears_in_the_shop_that_he_has_won_is_led_to_the_results()
    {
        Rows.Set<GuardianRow>("ID=1");
        Rows.Set<GuardianRunSequence>("ID=1 GuardianID=1 EntryNumber=7");
        Race();
        var page = Manager.OpenUIScene<UIGuardianFestival>()!;
        page.SetTab(0, true);
        Assert.NotNull(Manager.OpenUIScene<UIShopScene>());
        // Called while the shop covers a page that was left on tab 0, so it has to bring back the
        // page and change the tab as well.
        GuardianFestivalGameManager.ShowResults();
        Frames(2);
        Assert.True(((UIGuardianFestival)Manager.GetCurScene()!).GetComponentInChildren<UIGuardianFestival_Result>()!.Owner.Active);
    }

    [Fact]
    public void A_closed_race_says_when_it_opens()
    {
        Rows.Set<Word>("ID=68500005 Text={0}:{1}-{2}:{3}");
        TextExtension.InitMessageTables();
        // The last hour is included: an end hour of 11 is shown as 12:00. The -1 entries add
        // nothing to the text.
        Global.GameManager.IngameSetting.GameModeActivate.Add(new t_game_mode { game_mode_id = 90000, start_hours = [10, -1], end_hours = [11, -1] });
        var page = Manager.OpenUIScene<UIGuardianFestival>()!;
        Frames(2);
        Assert.True(page.Transform.Find("Body/Content/Top/Hours")!.Owner.Active);
        Assert.Equal("10:00-12:00", TextOf(page, "Body/Content/Top/Hours"));
    }

    /// <summary>The player is there, and one can cheer.</summary>
    private static GuardianFestivalGameManager Race()
    {
        Rows.Set<BaseValue>("ExchangeCostValue=100 MaxEncouragement=1000");
        (Global.IsInGame, Global.GameManager.IngameSetting.WorldType) = (true, eWorldType.GuardianRun);
        var level = new SceneObject("Level").AddComponent<Level>();
        // It shall not begin by itself.
        level.Enabled = false;
        // The world type is set by now, and the festival manager is taken from those the level
        // creates here.
        level.InitializeManagers();
        var race = level.GetGameMgr<GuardianFestivalGameManager>()!;
        race.UpdateFestivalChannelInfo(Cheering(1));
        return race;
    }

    private static EncouragementState Cheering(int race) => new() { State = eGuardianRunChannelState.ENCOURAGEMENT, PlayIndex = race };

    private static t_guardian_run_encouragement Stake(int race, int lane, int amount) => new() { play_index = race, lane_number = lane, amount = amount };

    private static NetGuardianRunner Runner(int uid, int guardian, int lane) => new() { networkSceneID = uid, tblID = guardian, LaneNumber = lane };

    /// <summary>
    /// Only the fetch of results is answered here; every other call goes to the local server it
    /// derives from.
    /// </summary>
    private sealed class Track() : LocalMultiGameServerPrx(null, DB.RecordHost.Player, new(), new())
    {
        /// <summary>
        /// Read anew at each fetch, so a change shows from the next one on.
        /// </summary>
        public bool Settled { get; set; }

        public override ValueTask<TwowayResponseObject_GetGuardianRunEncouragementResults__> GetGuardianRunEncouragementResults() => new(new TwowayResponseObject_GetGuardianRunEncouragementResults__
        {
            ret__ = eSERVER_ERROR.SUCCESS,
            outResults = Settled ? [new t_guardian_run_encouragement_result { play_index = 1, guardian_id = 1, amount = 100 }] : [],
            outStat = new t_guardian_run_pc_stat(),
        });
    }
}
