using System.Numerics;

namespace Service;

/// <summary>Goes to meet whoever comes in to dig, but leaves those alone who have only just arrived.</summary>
/// <param name="gate">Where the others come in.</param>
internal sealed class Guard(FieldChannel channel, Vector3 gate) : IErrand
{
    private const float Peace = 8;

    public float Reach => 3.5f;

    public TimeSpan Duration => TimeSpan.FromSeconds(1);

    public string Animation => "Idle";

    /// <summary>Without anybody to meet, the middle between both gates, which is where the numbers begin.</summary>
    public Vector3? Place(StandIn who) =>
        channel.Fighters.Where(other => other is not Monster && other.IsAlive && who.IsFoeOf(other) && Vector3.Distance(other.Position, gate) > Peace).MinBy(who.DistanceTo)?.Position ?? Vector3.Zero;

    public void Finish(StandIn who)
    {
    }
}
