/*
 * Finds a character's rows in the player tables by comparing class_type with each row's ClassType,
 * scanning the table anew at each call.
 */
using DB.game;

namespace UIExtension.Table.Character;

/// <summary>The rows that belong to a character's class.</summary>
public static class Function
{
    public static TBL.PlayerTable.Character? GetCharacterTable(this t_character t_charcter) =>
        Array.Find(TBL.PlayerTable.Character.Array_, row => row.ClassType == t_charcter.class_type);

    /// <summary>
    /// Without a row for the class this gives Varnoth, which callers can't tell from a real match.
    /// </summary>
    public static eCharacterClassType GetCharacterType(this t_character t_character) =>
        t_character.GetCharacterTable()?.ClassType ?? eCharacterClassType.Varnoth;

    public static List<TBL.PlayerLevelTable.Character> GetCharacterLevelList(this t_character t_character) =>
        [.. TBL.PlayerLevelTable.Character.Array_.Where(row => row.ClassType == t_character.class_type)];
}
