namespace MultiGame;

/// <summary>A move along a path, between two times of the server's clock.</summary>
[Wire]
public partial struct PathListTranform
{
    public NetworkSceneId NetworkSceneId;
    public Position[]? PathArray;
    public int animHash;

    /// <summary>When the first point is left, in ticks of the server's clock.</summary>
    public long LinearTime;

    /// <summary>When the last point is reached, in ticks of the server's clock.</summary>
    public long ArrivalTime;
}
