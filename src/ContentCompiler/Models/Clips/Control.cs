namespace ContentCompiler.Models.Clips;

/// <summary>
/// What key poses say about a body, in metres and degrees of the reference body. Places of feet and hips are changes from rest, in
/// the space that the clip begins in; hands are given from their shoulder, with x pointing away from the body, in the chest's space.
/// </summary>
internal enum Control
{
    /// <summary>Where the whole body has gone; becomes its root motion.</summary>
    Travel,

    /// <summary>Degrees that the whole body has turned.</summary>
    Heading,
    Hips,

    /// <summary>Pitch, yaw and roll of the pelvis, with everything above it.</summary>
    Turn,

    /// <summary>The chest against the pelvis.</summary>
    Chest,
    Head,

    /// <summary>0: the head follows the chest; 1: it keeps looking ahead whatever the chest does.</summary>
    Steady,
    LeftHand,
    RightHand,

    /// <summary>Degrees by which the elbow is lifted from hanging down.</summary>
    LeftElbow,
    RightElbow,

    /// <summary>The hand against the forearm.</summary>
    LeftWrist,
    RightWrist,

    /// <summary>Where a held weapon points, instead of following the forearm: pitch −90 is upwards.</summary>
    LeftGrip,
    RightGrip,

    /// <summary>How firmly the left hand holds the right one's weapon, 0 to 1, and how far up its shaft.</summary>
    Both,
    LeftFoot,
    RightFoot,

    /// <summary>1: the feet leave the ground and move with the pelvis, as in a fall or a roll.</summary>
    Loose,

    /// <summary>Pitch, yaw and roll of the foot; positive pitch lifts the heel.</summary>
    LeftStep,
    RightStep,

    /// <summary>Degrees by which the knee points outwards.</summary>
    LeftKnee,
    RightKnee,

    /// <summary>0 for closed.</summary>
    Eyes,

    /// <summary>Scale of the whole body, for appearing and vanishing.</summary>
    Size,
}
