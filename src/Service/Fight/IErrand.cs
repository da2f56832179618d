using System.Numerics;

namespace Service;

/// <summary>What somebody without a player does as long as nobody disturbs him.</summary>
internal interface IErrand
{
    /// <summary>How near he has to be.</summary>
    float Reach { get; }

    /// <summary>How long it takes him there.</summary>
    TimeSpan Duration { get; }

    /// <summary>Null while there is nothing to do.</summary>
    Vector3? Place(StandIn who);

    void Finish(StandIn who);

    /// <summary>What it looks like there.</summary>
    string Animation { get; }
}
