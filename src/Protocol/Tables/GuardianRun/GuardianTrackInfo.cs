namespace TBL.GuardianRun;

/// <summary>Tracks by kind of route.</summary>
[Sheet]
public sealed partial class GuardianTrackInfo
{
    [Key] public readonly eGuardianRunRouteType TrackRoute;
    [Length(5)] public readonly int[] GuardianRunTrack; // the track pieces of the route, in running order
}
