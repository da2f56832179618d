namespace Game;

/// <summary>Makes buffs from their rows.</summary>
public static partial class BuffInfoHelper
{
    public static BuffInfo? Create(Commander owner, int tableIDX) => Unbuilt.Answer<BuffInfo?>(null);
}
