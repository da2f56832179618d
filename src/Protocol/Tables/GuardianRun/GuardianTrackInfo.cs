namespace TBL.GuardianRun;

/// <summary>Tracks by kind of route.</summary>
[Sheet]
public sealed partial class GuardianTrackInfo
{
    [Key] public readonly eGuardianRunRouteType TrackRoute;
    /// <summary>The track pieces of the route, in running order.</summary>
    [Length(5)] public readonly int[] GuardianRunTrack;
}
