namespace Game;

/// <summary>What a slot is chosen for.</summary>
public enum eSlotState
{
    eNone = 0,
    eMainItem = 1,
    eSelectItem = 2,

    /// <summary>To be used up.</summary>
    eSubItem = 3,
    eSellItem = 4,
}
