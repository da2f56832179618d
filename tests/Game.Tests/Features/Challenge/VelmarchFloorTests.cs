using System.Numerics;
using Game.Tests.Frame;
using Service.Tests;

namespace Game.Tests.Features.Challenge;

public sealed class VelmarchFloorTests : ProgramHost
{
    public VelmarchFloorTests() : base("--level", "30") { }

    [Fact]
    public void The_next_floor_begins_where_one_arrives_and_nobody_sees_the_way_there()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var town = Level.Instance;
        Assert.NotNull(Await(Main.Instance.RequestMatchAsync(eWorldType.Velmarch, true, 1, 0, false, 0)));
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.Velmarch, 1, 0, 0);
        FramesUntil(() => !town && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
        var foes = Level.Instance.CommanderMgr!.GetContainer(EPlayerKind.Enemy)!;
        FramesUntil(() => foes.Count > 0);
        Frames(10);
        var floors = Level.Instance.GetGameMgr<VelmarchGameManager>()!;
        floors.KillAllEnemyCharacters();
        var arrival = Own.GetPosition();
        var corner = new Vector3(13, arrival.Y, 13);
        Own.SetPositionAndRotation(corner, Rotation.FromEuler(0, 225));
        Frames(30);

        floors.OnNextStage();
        FramesUntil(() => Vector3.Distance(Own.GetPosition(), corner) > 1);
        Assert.Equal(1, FadeInOut.current.alpha);
        Assert.InRange(Vector3.Distance(arrival, Own.GetPosition()), 0, 0.5f);
        FramesUntil(() => Global.GameManager.IngameSetting.IngameID == 2);
        Assert.Equal(0, FadeInOut.current.alpha);
        Assert.DoesNotContain(foes, static foe => foe.Battle.IsDeathState);
        var way = Own.GetPosition() - Camera.Main!.Transform.Position;
        Assert.InRange(Vector3.Dot(Vector3.Normalize(way with { Y = 0 }), Own.TF.Forward), 0.95f, 1);
        AssertNothingWentWrong();
    }
}
