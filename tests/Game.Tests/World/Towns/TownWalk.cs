using System.Numerics;
using MultiGame;

namespace Game.Tests.World.Towns;

/// <summary>
/// Lets the own character walk by itself to the people of both halves of the town, and notices when it gets nowhere. Frames run as fast as
/// they can.
/// </summary>
internal sealed class TownWalk(Host host)
{
    public const int Harbour = 1001, UpperTown = 1002;

    /// <summary>Seconds of the game's time in which somebody who walks gets on.</summary>
    private const double Patience = 3;
    private const float Stride = 0.5f;

    /// <summary>A visitor stops so far from the place in front of somebody.</summary>
    private const float AtSomebody = 2.5f;

    private static readonly TimeSpan s_longestEntry = TimeSpan.FromMinutes(2);

    private int _visits;

    /// <summary>The game's time on the way, without that before loading screens.</summary>
    public double Seconds { get; private set; }

    private static Player? Own => Level.Instance.Live()?.CommanderMgr.Live()?.m_spPlayer.Live();

    private static int Zone => Global.GameManager.IngameSetting.IngameID;

    /// <summary>Visits some in the harbour, others in the upper town, and comes back through the gate. Every round visits others.</summary>
    public void Round()
    {
        foreach (var zone in (int[])[Harbour, UpperTown, Harbour])
        {
            var people = Global.DataManager.LevelDesignData.GetSpawnerList(eWorldType.Town, zone, -1, eObjectType.NPC);
            // Steps of this length lead across the town and meet everybody in the end.
            Visit(people[_visits++ * 4 % people.Count]._tblID);
        }
    }

    private void Visit(int person)
    {
        Global.PathFinder.GetSpecialNodePosition(person, out var zone, out var goal);
        Global.AutoMoveManager.SetAutoMove(AutoMoveManager.TargetType.Npc, person, person);
        var (place, since, real) = (Vector3.Zero, Clock.GameTime, DateTime.UtcNow);
        while (Global.AutoMoveManager.IsAutoMove)
        {
            host.Tick();
            if (IsOnTheWayToAnotherTown())
            {
                // The files come at their own pace.
                Thread.Sleep(1);
                since = Clock.GameTime;
                if (DateTime.UtcNow - real > s_longestEntry) throw Failure("waits before the loading screen");
                continue;
            }
            real = DateTime.UtcNow;
            Seconds += Clock.Delta;
            var now = Own!.Transform.Position;
            if (Vector3.Distance(now, place) > Stride) (place, since) = (now, Clock.GameTime);
            else if (Clock.GameTime - since > Patience) throw Failure("stands still");
        }
        if (Zone != zone || Own is not { } own || Vector3.Distance(own.Transform.Position, goal) > AtSomebody) throw Failure("has stopped");

        InvalidOperationException Failure(string what) => new(
            $"Who walks to {person} at {goal} in {zone} {what} at {Own?.Transform.Position} in {Zone}; left of the way: {string.Join(' ', Own?.Movement.GetAutoMoveNodePositions(true) ?? [])}");
    }

    private static bool IsOnTheWayToAnotherTown() =>
        Global.IsTransitionScene || Own is null || Global.UIManager.IsLoadingProgress() || Level.Instance.BaseGameMgr is not { IsChannelLoadingComplete: true };
}
