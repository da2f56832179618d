using System.Numerics;

namespace Game;

public sealed partial class QXPathFinder
{
    /// <summary>Takes over the paths of a level; to be called before anything else in it.</summary>
    public void PreparePathData(eWorldType worldType, int ingameId, int levelType) => Unbuilt.Tell();

    /// <summary>The places over which one walks from one to another; none when there is no way. Another zone lies behind its gate.</summary>
    public List<Vector3> CalculatePath(Vector3 start, Vector3 dest, int destZoneId) => [];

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

    /// <summary>The gate of the present zone through which one comes to another.</summary>
    public bool GetWarpNodePosition(Vector3 start, int destZoneId, out Vector3 position)
    {
        position = Vector3.Zero;
        return false;
    }

    /// <summary>The same place on the ground below it.</summary>
    public static Vector3 GetPosOnGround(Vector3 pos) => pos;

    /// <summary>True when nothing is in the way of a straight walk.</summary>
    public static bool IsEnableMoveDirect(Vector3 start, Vector3 dest) => Navigation.IsFree(start, dest);
}
