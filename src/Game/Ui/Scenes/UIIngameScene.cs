namespace Game;

/// <summary>The empty screen of a player in the world: what hides it hides the page over the world too.</summary>
public partial class UIIngameScene : UIScene
{
    /// <summary>The page over the world knows how to leave it.</summary>
    public void OnBackButton() => Global.UIManager.hud?.OnBackButton();

    public override void ForceHide()
    {
        base.ForceHide();
        Global.UIManager.hud?.ForceHide();
    }

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        Global.UIManager.hud?.RestoreFromForceHidden();
    }
}
