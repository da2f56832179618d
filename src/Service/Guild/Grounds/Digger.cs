using System.Numerics;
using MultiGame;

namespace Service;

/// <summary>Looks for lampstone: the nearest deposit that nobody else is at. Players of its side come first, also to what it is on its way to.</summary>
internal sealed class Digger(FieldChannel channel) : IErrand
{
    /// <summary>Players reach further.</summary>
    private const float Reach = 1.9f, PlayersReach = 3.5f;

    private static readonly TimeSpan s_digging = TimeSpan.FromSeconds(3);

    private NetPropObject? _deposit;

    public Vector3? Place(StandIn who)
    {
        if (_deposit is not { state: ePropState.Idle } || !IsNear(who, _deposit, Reach) && IsLeftToPlayer(_deposit))
            _deposit = channel.Things.Unused.Where(thing => !IsLeftToPlayer(thing) && !channel.StandIns.Any(other => other != who && IsNear(other, thing, Reach * 1.5f)))
                .MinBy(thing => Vector3.DistanceSquared(thing.position, who.Position));
        return _deposit?.position;

        bool IsLeftToPlayer(NetPropObject thing) => channel.Members.Any(member => member.Hero.Team == who.Team && IsNear(member.Hero, thing, PlayersReach));
    }

    float IErrand.Reach => Reach;

    public TimeSpan Duration => s_digging;

    public string Animation => "Interact";

    public void Finish(StandIn who)
    {
        if (_deposit is { } deposit) channel.Things.Use(who, deposit.networkSceneID);
        _deposit = null;
    }

    private static bool IsNear(Fighter who, NetPropObject thing, float distance) => Vector3.Distance(who.Position, thing.position) < distance;
}
