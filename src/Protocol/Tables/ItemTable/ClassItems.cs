namespace TBL.ItemTable;

/// <summary>Groups of items of which each class gets its own.</summary>
public static class ClassItems
{
    /// <summary>The costume, or else the equipment, of a group that this class wears; 0 for none.</summary>
    public static int Find(int group, eCharacterClassType wearer)
    {
        if (group <= 0) return 0;
        return Array.Find(Costume.Array_, row => row.ClassItemGroupID == group && IsFor(row.EquipClassType, wearer))?.ID
            ?? Array.Find(EquipItem.Array_, row => row.ClassItemGroupID == group && IsFor(row.EquipClassType, wearer))?.ID
            ?? 0;
    }

    private static bool IsFor(eCharacterClassType worn, eCharacterClassType wearer) => worn == wearer || worn == eCharacterClassType.None;
}
