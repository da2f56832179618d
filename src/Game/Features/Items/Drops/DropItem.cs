namespace Game;

/// <summary>An item that was picked up and is still to be shown. More of it is added to the same line.</summary>
public sealed class DropItem(ulong itemUID, int itemID, int count, int highValue, eWearingEquipmentType slot)
{
    public ulong itemUID { get; } = itemUID;

    public int itemID { get; } = itemID;

    public int count { get; set; } = count;

    /// <summary>By how much it is better than what is worn.</summary>
    public int highValue { get; } = highValue;

    public eWearingEquipmentType slot { get; } = slot;
}
