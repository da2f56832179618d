using System.Numerics;

namespace MultiGame;

/// <summary>A straight move that ends at a time of the server's clock.</summary>
[Wire]
public partial struct PointToPointTransform
{
    public NetworkSceneId NetworkSceneId;
    public Vector3 DeparturePosition;
    public Vector3 ArrivalPosition;

    /// <summary>Ticks of the server's clock.</summary>
    public long ArrivalTime;
}
