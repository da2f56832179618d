namespace TBL.ItemBuff;

/// <summary>The buff of a potion.</summary>
[Sheet]
public sealed partial class ItemBuff
{
    /// <summary>Item id of the potion.</summary>
    [Key] public readonly int ItemID;
    /// <summary>Item buff group of the potion.</summary>
    public readonly int ItemBuffGroup;
    /// <summary>Buff group that the potion applies.</summary>
    public readonly int BuffGroupID;
    /// <summary>Length of the buff in seconds.</summary>
    public readonly int Duration;
}
