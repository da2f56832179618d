/*
 * Finds the CharacterPath row for a game object in two steps: the object's kind picks the table in
 * which tblID is looked up, and the path ID found there is looked up in CharacterPath.
 */
using MultiGame;
using MercenaryRow = TBL.Mercenary.Mercenary;
using TBL.NPCTable;
using TBL.PathInfoTable;
using TBL.PlayerTable;

namespace Game;

public static partial class Utility
{
    /// <summary>The body of a table's row; none when the row has none.</summary>
    public static CharacterPath? GetCommanderPath(eObjectType objectType, int tblID)
    {
        // Stays null when the table has no such row, which is not logged.
        int? path;
        switch (objectType)
        {
            case eObjectType.MONSTER or eObjectType.SUMMON: path = TBL.MonsterTable.Monster.Map_.GetValueOrDefault(tblID)?.Resource_Path_ID; break;
            case eObjectType.PLAYER: path = Character.Map_.GetValueOrDefault(tblID)?.Resource_Path_ID; break;
            case eObjectType.NPC: path = NPC.Map_.GetValueOrDefault(tblID)?.Resource_Path_ID; break;
            case eObjectType.MERCENARY: path = MercenaryRow.Map_.GetValueOrDefault(tblID)?.ResorucePath; break;
            case eObjectType.GUARDIAN_RUNNER: path = TBL.Guardian.Guardian.Map_.GetValueOrDefault(tblID)?.ResourcePathID; break;
            default:
                // Only a kind without a table is logged as an error; missing rows just give null.
                Log.Error($"An object of the kind {objectType} has no body.");
                return null;
        }
        return path is { } id ? CharacterPath.Map_.GetValueOrDefault(id) : null;
    }
}
