namespace Game;

/// <summary>What somebody offers beside talk.</summary>
public enum NpcResponseType : short
{
    None = -1,
    Shop = 0,
    BattleMatching = 1,
}
