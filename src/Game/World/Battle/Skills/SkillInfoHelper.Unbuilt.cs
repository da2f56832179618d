namespace Game;

/// <summary>Gives characters their skills.</summary>
public static partial class SkillInfoHelper
{
    /// <summary>All skills of a class, for a posture.</summary>
    public static void Create(Commander owner, eCharacterClassType classType, eCharacterPostureType posture) => Unbuilt.Tell();

    /// <summary>The skills of these rows.</summary>
    public static void Create(Commander owner, IReadOnlyList<int> tableIDXs) => Unbuilt.Tell();
}
