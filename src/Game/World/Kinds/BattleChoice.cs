namespace Game;

/// <summary>What the player chose of a kind of battle; each kind looks at what it knows.</summary>
/// <param name="ID">The place, in the tables of its kind.</param>
/// <param name="Level">The difficulty.</param>
/// <param name="IsQuick">He goes at once and alone, not with the party of a room.</param>
internal readonly record struct BattleChoice(int ID, short Level, bool IsQuick, int WarpGateID);
