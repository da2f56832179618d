using System.Numerics;

namespace AI;

public sealed partial class AIController
{
    private readonly NavigationPath _path = new();

    /// <summary>The corners of the way that was found last, without its beginning.</summary>
    public Queue<Vector3> NaviPath { get; } = [];

    /// <summary>Looks for the way from the character to a place.</summary>
    public bool CalculateNavMeshPath(Vector3 destPos)
    {
        NaviPath.Clear();
        if (owner == null || !Navigation.FindPath(owner.TF.Position, destPos, _path)) return false;
        for (var i = 1; i < _path.Corners.Count; i++) NaviPath.Enqueue(_path.Corners[i]);
        return true;
    }
}
