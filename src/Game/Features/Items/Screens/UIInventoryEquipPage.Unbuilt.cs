namespace Game;

/// <summary>What the character wears and carries.</summary>
public partial class UIInventoryEquipPage : UIScene
{
    public void RefreshInventory(bool isReset) => Unbuilt.Tell();
}
