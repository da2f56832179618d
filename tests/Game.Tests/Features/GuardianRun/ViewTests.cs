/*
 * Checks where the view rests while the player watches a runner, and what may take it back.
 * FollowRunner starts the world, adds one runner away from the player and opens the view on it;
 * DistanceToView then tells by the distance whether the view is with the runner or the player.
 */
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
        FollowRunner();
        // The runner stands about 17 from the origin (the root of 12² + 12²), while a view on the
        // player measures 3 at most.
        Assert.InRange(DistanceToView(), 10, 20);
        Global.UIManager.MoveTopUI();
        Frames(5);
        Assert.InRange(DistanceToView(), 0, 3);
    }

    /// <summary>He came in his guardian's body, which lasts for some seconds.</summary>
    [Fact]
    public void The_view_stays_with_the_runner_while_the_player_turns_back()
    {
        var now = NetworkDevice.Now;
        FollowRunner(() => Player.GuardianUseActiveSkill(305, now.AddSeconds(60), now.AddSeconds(12), useAttack: false));
        // The guardian's body ends while the view is on the runner, and that change must not draw
        // the view back.
        Player.UpdateGuardian(eGuardianNetPlayerChangeType.EndActive, new GuardianInfo(), new GuardianLastActiveInfo());
        Frames(5);
        Assert.InRange(DistanceToView(), 10, 20);
    }

    private void FollowRunner(Action? before = null)
    {
        Begin(eWorldType.GuardianRun, 0);
        // Runs once the world and the player exist, but before the view opens.
        before?.Invoke();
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
    }

    private float DistanceToView() => Vector3.Distance(Player.GetPosition(), Follower.GetTargetAnchorPosition(0));
}
