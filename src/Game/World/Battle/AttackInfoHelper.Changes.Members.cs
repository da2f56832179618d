/*
 * Add and Remove hand neither the character nor the row numbers on; each only calls Unbuilt.Tell.
 */
namespace Game;

public static partial class AttackInfoHelper
{
    /// <summary>Gives further attacks.</summary>
    public static void Add(Commander owner, IReadOnlyList<int> tableIDXs) => Unbuilt.Tell();

    public static void Remove(Commander owner, IReadOnlyList<int> tableIDXs) => Unbuilt.Tell();
}
