using System.Numerics;

namespace Game;

public sealed partial class QXPathFinder
{
    private readonly Queue<WarpNode> _openGates = [];
    private readonly HashSet<WarpNode> _visitedGates = new(ReferenceEqualityComparer.Instance);

    /// <summary>The gate of the present zone through which one comes to another; of several the nearest.</summary>
    public bool GetWarpNodePosition(Vector3 start, int destZoneId, out Vector3 position)
    {
        position = Vector3.Zero;
        var shortest = float.MaxValue;
        foreach (var gate in _curZoneWarpNodeList)
        {
            var distance = Vector3.Distance(gate.Position, start);
            if (distance >= shortest || LastGateTo(destZoneId, gate) is null) continue;
            (shortest, position) = (distance, gate.Position);
        }
        return shortest < float.MaxValue;
    }

    /// <summary>How far it is from the arrival behind the first gate to a place in another zone; 0 when no gates lead there.</summary>
    public float GetWarpNodeLength(int destZoneId, Vector3 dest)
    {
        foreach (var gate in _curZoneWarpNodeList)
        {
            if (LastGateTo(destZoneId, gate) is not { } last) continue;
            var length = Vector3.Distance(last.Arrival, dest);
            for (var at = last; at.Previous is { } before; at = before) length += Vector3.Distance(at.Position, before.Arrival);
            return length;
        }
        return 0;
    }

    /// <summary>Through as few gates as possible; nobody turns back through the gate by which he came.</summary>
    private WarpNode? LastGateTo(int zoneId, WarpNode first)
    {
        first.Previous = null;
        _visitedGates.Clear();
        _openGates.Clear();
        _openGates.Enqueue(first);
        while (_openGates.TryDequeue(out var gate))
        {
            if (gate.WarpZoneId == zoneId) return gate;
            foreach (var next in _warpNodeList)
            {
                if (next.ZoneId != gate.WarpZoneId || next.WarpZoneId == gate.ZoneId || !_visitedGates.Add(next)) continue;
                next.Previous = gate;
                _openGates.Enqueue(next);
            }
        }
        return null;
    }
}
