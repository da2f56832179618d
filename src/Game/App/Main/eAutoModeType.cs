namespace Game;

/// <summary>What the player's character does by itself.</summary>
public enum eAutoModeType
{
    None = 0,
    AutoMove = 1,
    ManualSkill = 2,
    AutoSkill = 3,
    AutoQuest = 4,
}
