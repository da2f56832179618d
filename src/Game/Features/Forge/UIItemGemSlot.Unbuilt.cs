namespace Game;

/// <summary>A socket with its gem.</summary>
public partial class UIItemGemSlot : Component
{
    public void SetItemSloatData(eItemGemColorType gemColorType, int gemItemId) => Unbuilt.Tell();
}
