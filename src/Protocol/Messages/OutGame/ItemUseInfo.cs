namespace OutGame;

/// <summary>An item and a number of it.</summary>
[Wire(0x6164A8B9)]
public partial class ItemUseInfo
{
    public ItemId item_id;
    public short use_count;
}
