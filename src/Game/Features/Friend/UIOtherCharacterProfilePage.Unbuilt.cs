namespace Game;

/// <summary>What another player wears.</summary>
public partial class UIOtherCharacterProfilePage : UIInventoryCharPage
{
    /// <summary>Nothing is drawn yet that could be filled.</summary>
    protected override void OnOpenComplete() => OpenState = EUIOpenState.Opened;
}
