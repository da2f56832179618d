namespace Engine;

/// <summary>Where <see cref="Steps"/> keeps a component.</summary>
internal enum StepStanding : byte
{
    Outside,

    /// <summary>Was switched on since the last step, and perhaps off again.</summary>
    Waking,
    Listed,
}
