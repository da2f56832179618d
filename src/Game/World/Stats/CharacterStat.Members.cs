namespace Game;

public sealed partial class CharacterStat
{
    /// <summary>What the character's animations are doing.</summary>
    public StateRefCount stateRefCount { get; } = new();
}
