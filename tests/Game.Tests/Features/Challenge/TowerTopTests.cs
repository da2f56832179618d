using Game.Tests.Frame;
using MultiGame;
using OutGame;
using Shared;

namespace Game.Tests.Features.Challenge;

public sealed class TowerTopTests : ProgramHost
{
    public TowerTopTests() : base("--level", "30") { }

    [Fact]
    public void The_climb_ends_also_for_who_looks_elsewhere_while_he_is_told_what_the_last_level_has_brought()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var town = Level.Instance;
        Assert.NotNull(Await(Main.Instance.RequestMatchAsync(eWorldType.ChallengeTower, false, -1, -1, false, -1)));
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.ChallengeTower, -1, 30, 0);
        FramesUntil(() => !town && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
        var tower = Level.Instance.GetGameMgr<ChallengeTowerGameManager>()!;
        FramesUntil(() => tower.CurrentFloor > 0);

        var top = TBL.PveChallengeTower.Level.Array_.MaxBy(static level => level.Floor)!;
        tower.OnOpenIntro(top.LevelID, top.RandomEntryID[0], []);
        tower.OnStageClear(new ChallengeTowerStageClear { result = eGameResult.GameResult_Win, out_reward_info = new RewardInfo() });
        Frames(10);
        Assert.NotNull(Global.UIManager.OpenUIScene("UIVIPScene"));
        FramesUntil(static () => Global.UIManager.GetCurScene() is UIChallengeTowerResultScene);
        AssertNothingWentWrong();
    }
}
