namespace Game;

/// <summary>Drinks the potion that the player has chosen.</summary>
public partial class PotionButtonInfo : UIControlButtonInfo
{
    public void Initialize() => Unbuilt.Tell();

    public void OnUsePotion() => Unbuilt.Tell();

    public void ChangePotionItem(int itemID) => Unbuilt.Tell();

    /// <param name="autoUseCodition">Drinks by itself below so many per cent of health.</param>
    public void ChangePotionInfo(int itemID, float autoUseCodition) => Unbuilt.Tell();
}
