using System.Numerics;

namespace Game;

public sealed partial class QXPathFinder
{
    private readonly Queue<WarpNode> _openGates = [];
    private readonly HashSet<WarpNode> _visitedGates = new(ReferenceEqualityComparer.Instance);

    /// <summary>The gate of the present zone through which one comes to another by the fewest gates; of several the nearest.</summary>
    public bool GetWarpNodePosition(Vector3 start, int destZoneId, out Vector3 position)
    {
        var gate = FirstGateTo(destZoneId, start);
        position = gate?.Position ?? Vector3.Zero;
        return gate is not null;
    }

    /// <summary>How far it is from the arrival behind the gate that one takes to a place in another zone; 0 when no gates lead there.</summary>
    public float GetWarpNodeLength(int destZoneId, Vector3 dest, Vector3 start)
    {
        if (FirstGateTo(destZoneId, start) is not { } first || LastGateTo(destZoneId, first) is not { } last) return 0;
        var length = Vector3.Distance(last.Arrival, dest);
        for (var at = last; at.Previous is { } before; at = before) length += Vector3.Distance(at.Position, before.Arrival);
        return length;
    }

    private WarpNode? FirstGateTo(int zoneId, Vector3 start)
    {
        var (first, shortest) = (default(WarpNode), (Gates: int.MaxValue, Distance: 0f));
        foreach (var gate in _curZoneWarpNodeList)
        {
            if (LastGateTo(zoneId, gate) is not { } last) continue;
            var way = (Gates: 0, Distance: Vector3.Distance(gate.Position, start));
            for (var at = last; at is not null; at = at.Previous) way.Gates++;
            if (way.CompareTo(shortest) < 0) (first, shortest) = (gate, way);
        }
        return first;
    }

    /// <summary>Through as few gates as possible; nobody turns back through the gate by which he came, nor passes a zone that is shut to him.</summary>
    private WarpNode? LastGateTo(int zoneId, WarpNode first)
    {
        first.Previous = null;
        _visitedGates.Clear();
        _openGates.Clear();
        _openGates.Enqueue(first);
        while (_openGates.TryDequeue(out var gate))
        {
            if (gate.WarpZoneId == zoneId) return gate;
            if (IsShut(gate.WarpZoneId)) continue;
            foreach (var next in _warpNodeList)
            {
                if (next.ZoneId != gate.WarpZoneId || next.WarpZoneId == gate.ZoneId || !_visitedGates.Add(next)) continue;
                next.Previous = gate;
                _openGates.Enqueue(next);
            }
        }
        return null;
    }

    private static bool IsShut(int zoneId) =>
        TBL.WorldMap.Zone.Map_.GetValueOrDefault(zoneId) is { ClearQuestID: > 0 } zone && !DB.RecordHost.Player.ClearQuest(zone.ClearQuestID);
}
