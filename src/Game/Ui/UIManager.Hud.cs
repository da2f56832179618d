namespace Game;

public sealed partial class UIManager
{
    /// <summary>The page over the world; none outside a level.</summary>
    public UIBaseBattlePage? hud => _hud.Live();

    public void OpenHUD(Type type) => _hud = OpenUI(type.Name, true) as UIBaseBattlePage;

    public void OpenHUD<T>() where T : UIWidget => OpenHUD(typeof(T));

    public UIBaseBattlePage? GetHUD() => hud;

    /// <summary>Destroys the page without asking it.</summary>
    public void CloseHUD()
    {
        if (_hud) EngineObject.Destroy(_hud.Owner);
        _hud = null;
    }

    public T? FindChildHUD<T>(eHUDName name) where T : UIHUD => _hud ? _hud.GetChildHUD<T>(name) : null;
}
