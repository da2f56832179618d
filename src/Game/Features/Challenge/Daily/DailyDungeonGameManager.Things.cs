using System.Numerics;

namespace Game;

// What the errand is about, the nearest first: the arrow points to it, and the automatic fight goes there.
public partial class DailyDungeonGameManager
{
    /// <summary>Seconds between two looks around.</summary>
    private const float LookPeriod = 0.3f;

    private Action<int, QXObject>? _look;
    private QXProp? _nearest;
    private Vector3 _from;
    private float _untilLook;

    public override QXProp? NextThing => _nearest.Live();

    private void LookAround()
    {
        if ((_untilLook -= Clock.Delta) > 0 || LocalPlayer is not { } player) return;
        (_untilLook, _nearest, _from) = (LookPeriod, null, player.TF.Position);
        Global.ObjectManager.Foreach(_look ??= Look);
        if (NextThing is { } next) WayPointPos = next.Transform.Position;
    }

    private void Look(int id, QXObject thing)
    {
        if (thing is not (QXDestroyProp { hp.Value: > 0 } or QXInteractProp { IsUsed: false }) || !thing || !thing.Owner.Active) return;
        if (_nearest == null || Distance(thing) < Distance(_nearest)) _nearest = (QXProp)thing;
    }

    private float Distance(QXObject thing) => Vector3.DistanceSquared(thing.Transform.Position, _from);
}
