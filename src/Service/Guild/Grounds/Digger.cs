using System.Numerics;
using MultiGame;

namespace Service;

/// <summary>Looks for lampstone: the nearest deposit that nobody else is at.</summary>
internal sealed class Digger(FieldChannel channel) : IErrand
{
    private const float Reach = 1.9f;

    private static readonly TimeSpan s_digging = TimeSpan.FromSeconds(3);

    private NetPropObject? _deposit;

    public Vector3? Place(StandIn who)
    {
        if (_deposit is not { state: ePropState.Idle })
            _deposit = channel.Things.Unused.Where(thing => !channel.StandIns.Any(other => other != who && Vector3.Distance(other.Position, thing.position) < Reach * 1.5f))
                .MinBy(thing => Vector3.DistanceSquared(thing.position, who.Position));
        return _deposit?.position;
    }

    float IErrand.Reach => Reach;

    public TimeSpan Duration => s_digging;

    public string Animation => "Interact";

    public void Finish(StandIn who)
    {
        if (_deposit is { } deposit) channel.Things.Use(who, deposit.networkSceneID);
        _deposit = null;
    }
}
