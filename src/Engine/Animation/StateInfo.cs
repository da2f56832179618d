using Maths;

namespace Engine;

/// <summary>What an animator tells of a state that plays. All hashes are 0 when there is no state.</summary>
/// <param name="Length">Seconds that one pass takes at the state's speed, whatever the animator's own speed.</param>
/// <param name="SpeedMultiplier">What a parameter multiplies the speed by.</param>
/// <param name="NormalizedTime">Passes played so far: 1.5 is half-way through the second one.</param>
public readonly record struct StateInfo(
    int PathHash, int NameHash, int TagHash, float Length, float Speed, float SpeedMultiplier, bool Loop, float NormalizedTime)
{
    /// <summary>True for the state's name or its whole path.</summary>
    public bool IsName(string name) => TextHash.Of(name) is var hash && (hash == NameHash || hash == PathHash);
}
