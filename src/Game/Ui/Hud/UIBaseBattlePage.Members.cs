namespace Game;

/// <summary>The page over a world; it holds the parts of the display.</summary>
public partial class UIBaseBattlePage : UIScene
{
    public T? GetChildHUD<T>(eHUDName name) where T : UIHUD => null;

    public void UpdateHUD() => Unbuilt.Tell();

    public void ForceHide() => Unbuilt.Tell();

    public void RestoreFromForceHidden() => Unbuilt.Tell();
}
