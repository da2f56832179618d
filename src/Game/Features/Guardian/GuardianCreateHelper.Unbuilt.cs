namespace Game;

/// <summary>Makes the models of guardians.</summary>
public static partial class GuardianCreateHelper
{
    /// <summary>The guardian of a character; none when there is no such guardian.</summary>
    public static Guardian? CreateGuardian(ActorObject owner, eCharacterClassType classType, int id, int level, byte[] enchantLevels, eObjectLayer layer) =>
        Unbuilt.Answer<Guardian?>(null);
}
