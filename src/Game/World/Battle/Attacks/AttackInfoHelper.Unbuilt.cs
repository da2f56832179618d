namespace Game;

/// <summary>Gives characters their attacks.</summary>
public static partial class AttackInfoHelper
{
    /// <summary>Puts the attacks of these rows in the place of all that the character had.</summary>
    public static void Create(Commander owner, IReadOnlyList<int> tableIDXs) => Unbuilt.Tell();

    /// <summary>Gives further attacks.</summary>
    public static void Add(Commander owner, IReadOnlyList<int> tableIDXs) => Unbuilt.Tell();

    public static void Remove(Commander owner, IReadOnlyList<int> tableIDXs) => Unbuilt.Tell();
}
