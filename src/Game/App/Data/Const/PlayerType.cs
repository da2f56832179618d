namespace Const;

/// <summary>Who a character is.</summary>
public enum PlayerType
{
    None = 0,
    PC = 1,
    PC_SLAVE = 2,
    NPC = 3,
}
