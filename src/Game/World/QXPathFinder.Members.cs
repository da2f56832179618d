using System.Numerics;

namespace Game;

public sealed partial class QXPathFinder
{
    /// <summary>The place of a special node; false when there is none of that number.</summary>
    public bool GetSpecialNodePosition(int id, out int zoneID, out Vector3 position)
    {
        Unbuilt.Tell();
        (zoneID, position) = (-1, Vector3.Zero);
        return false;
    }

    /// <summary>How far it is to a place, also in another zone; false when no way leads there.</summary>
    public bool CalculatePathLength(Vector3 from, Vector3 to, int zoneID, out float length)
    {
        Unbuilt.Tell();
        length = 0;
        return false;
    }
}
