using System.Numerics;
using Game.Tests.Frame;
using OutGame;
using Service.Tests;

namespace Game.Tests.Features.Challenge;

public sealed class VelmarchFloorTests : ProgramHost
{
    public VelmarchFloorTests() : base("--level", "30") { }

    /// <summary>Also for who looks elsewhere while he is told what the last one has brought.</summary>
    [Fact]
    public void The_next_floor_begins_where_one_has_won()
    {
        var town = LeaveTownForTheFirstFloor();
        FramesUntil(() => !town && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
        var foes = Level.Instance.CommanderMgr!.GetContainer(EPlayerKind.Enemy)!;
        FramesUntil(() => foes.Count > 0);
        Frames(10);
        var floors = Level.Instance.GetGameMgr<VelmarchGameManager>()!;
        floors.KillAllEnemyCharacters();
        var corner = Own.GetPosition() with { X = 13, Z = 13 };
        Own.SetPositionAndRotation(corner, Rotation.FromEuler(0, 225));
        Frames(30);

        floors.OnLevelClear(false, 1, [new RewardInfo()]);
        FramesUntil(() => Global.UIManager.GetUI<UIVelmarchRewardWidget>());
        Assert.NotNull(Global.UIManager.OpenUIScene("UIVIPScene"));
        FramesUntil(() => Global.GameManager.IngameSetting.IngameID == 2);
        Assert.InRange(Vector3.Distance(corner, Own.GetPosition()), 0, 0.5f);
        AssertNothingWentWrong();
    }

    /// <summary>The floor is announced two seconds after the client has loaded. On a slow machine its page is still being built then.</summary>
    [Fact]
    public void The_first_floor_begins_also_for_whose_page_comes_late()
    {
        var town = LeaveTownForTheFirstFloor();
        FramesUntil(() => !town && Level.Instance.Live()?.GetGameMgr<VelmarchGameManager>() is { IsChannelLoadingComplete: true });
        Thread.Sleep(TimeSpan.FromSeconds(2.5));
        FramesUntil(static () => Level.Instance.CommanderMgr!.GetContainer(EPlayerKind.Enemy)!.Count > 0);
    }

    /// <returns>The town, which is gone once he has come there.</returns>
    private Level LeaveTownForTheFirstFloor()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var town = Level.Instance;
        Assert.NotNull(Await(Main.Instance.RequestMatchAsync(eWorldType.Velmarch, true, 1, 0, false, 0)));
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.Velmarch, 1, 0, 0);
        return town;
    }
}
