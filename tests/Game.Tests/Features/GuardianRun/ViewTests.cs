using System.Numerics;
using Game.Tests.World;
using MultiGame;
using TBL.GuardianRun;

namespace Game.Tests.Features.GuardianRun;

/// <summary>Watching a runner from beside it.</summary>
public sealed class ViewTests : PlayHost
{
    [Fact]
    public void The_view_comes_back_to_the_player_whatever_takes_its_place()
    {
        Begin(eWorldType.GuardianRun, 0);
        var race = Level.GetGameMgr<GuardianFestivalGameManager>()!;
        race.OnNetJoinPlayer(new NetGuardianRunner
        {
            networkSceneID = 700,
            tblID = GuardianRunSequence.Array_[0].GuardianID,
            type = eObjectType.GUARDIAN_RUNNER,
            position = new Vector3(12, 0, 12),
            localScale = Vector3.One,
        });
        UIGuardianFestivalCameraView.Open(race.RunnerInfos[0]);
        Frames(5);
        Assert.InRange(DistanceToView(), 10, 20);
        Global.UIManager.MoveTopUI();
        Frames(5);
        Assert.InRange(DistanceToView(), 0, 3);
    }

    private float DistanceToView() => Vector3.Distance(Player.GetPosition(), Follower.GetTargetAnchorPosition(0));
}
