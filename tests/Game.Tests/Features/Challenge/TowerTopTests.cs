/*
 * Plays the challenge tower through the whole client, from signing in to a running floor, and
 * checks two moments at which a level changes. EnterTower does the common way and returns the
 * manager once a floor has begun. One test then reports the top level as won, the other lets the
 * character die before the next level starts.
 */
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
        var tower = EnterTower();
        var top = TBL.PveChallengeTower.Level.Array_.MaxBy(static level => level.Floor)!;
        tower.OnOpenIntro(top.LevelID, top.RandomEntryID[0], []);
        // The win is handed straight to the manager, right after the highest floor's intro, so no
        // fight is needed to reach the end.
        tower.OnStageClear(new ChallengeTowerStageClear { result = eGameResult.GameResult_Win, out_reward_info = new RewardInfo() });
        Frames(10);
        Assert.NotNull(Global.UIManager.OpenUIScene("UIVIPScene"));
        // The result has to come to the front by itself, over the scene that was opened meanwhile.
        FramesUntil(static () => Global.UIManager.GetCurScene() is UIChallengeTowerResultScene);
        AssertNothingWentWrong();
    }

    /// <summary>What the last monster of a level leaves may fell somebody before the next one begins.</summary>
    [Fact]
    public void Who_falls_between_two_levels_lies_there_as_the_next_one_begins()
    {
        EnterTower();
        Await(Service.Ask("fell/Hero%20a"));
        FramesUntil(static () => Own.Battle.IsDeathState);
        // The warp comes only after death is certain, so the next level begins with somebody who
        // already lies there.
        Own.FindQXComponent<QXChallengeTowerComponent>()!.Warp(Own.GetPosition(), 0);
        FramesUntil(static () => Level.Instance.CommanderMgr!.GetContainer(EPlayerKind.Enemy)!.Count > 0);
        // The foes are there by now. These frames give anything that starts with the level time to
        // raise him or bring his controls back.
        Frames(200);
        Assert.Equal(CharacterAnimatorHash.Corpse, Own.Anim!.BaseAnimator!.CurrentState().NameHash);
        Assert.False(Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller)!.Owner.Active);
        AssertNothingWentWrong();
    }

    private ChallengeTowerGameManager EnterTower()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        // Kept before the transition, because Level.Instance is another level afterwards. The wait
        // below ends only when this one is gone and loading is over.
        var town = Level.Instance;
        Assert.NotNull(Await(Main.Instance.RequestMatchAsync(eWorldType.ChallengeTower, false, -1, -1, false, -1)));
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.ChallengeTower, -1, 30, 0);
        FramesUntil(() => !town && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
        var tower = Level.Instance.GetGameMgr<ChallengeTowerGameManager>()!;
        FramesUntil(() => tower.CurrentFloor > 0);
        return tower;
    }
}
