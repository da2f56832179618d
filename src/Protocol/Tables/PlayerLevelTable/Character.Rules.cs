namespace TBL.PlayerLevelTable;

public sealed partial class Character
{
    /// <summary>The highest level; it is the same for every class.</summary>
    public static int PlayerLevelLimit => Array_.Count(row => row.ClassType == eCharacterClassType.Varnoth);
}
