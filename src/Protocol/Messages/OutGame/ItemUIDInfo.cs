namespace OutGame;

/// <summary>How many items of one stack an operation uses.</summary>
[Wire(0x3612C3E4)]
public partial class ItemUIDInfo
{
    public ItemUid item_uid;
    public short item_count;
}
