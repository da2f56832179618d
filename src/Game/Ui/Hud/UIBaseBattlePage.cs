using Engine.UI;

namespace Game;

/// <summary>The page over a world. It finds the parts below it by their names, drives them and hides them together.</summary>
public partial class UIBaseBattlePage : UIScene
{
    private const int QuitQuestion = 9000020;

    private readonly List<UIHUD> _childHudList = [];
    private Canvas _canvas = null!;

    public T? GetChildHUD<T>(eHUDName name) where T : UIHUD
    {
        foreach (var hud in _childHudList)
            if (hud && hud.eName == name) return hud as T;
        return null;
    }

    /// <summary>Registers every part below the page.</summary>
    public void SetAutoLink()
    {
        foreach (var hud in Owner.GetComponentsInChildren<UIHUD>(includeInactive: true)) SetLinkHUD(hud);
    }

    /// <summary>Registers a part; the first of a name stays.</summary>
    public void SetLinkHUD(UIHUD hud)
    {
        if (GetChildHUD<UIHUD>(hud.eName)) Log.Warning($"{hud.eName} is there twice: {hud}");
        else _childHudList.Add(hud);
    }

    /// <summary>Begins to play: from now on every part is driven.</summary>
    public virtual void Init()
    {
        foreach (var hud in _childHudList) hud.InitializeHUD();
    }

    public virtual void OnGameStart() { }

    public void UpdateHUD()
    {
        foreach (var hud in _childHudList) hud.UpdateHUD();
    }

    public override void OnUpdate(float deltaTime)
    {
        foreach (var hud in _childHudList)
            if (hud.IsActive) hud.OnUpdate(deltaTime);
    }

    public override void OnLateUpdate(float deltaTime)
    {
        foreach (var hud in _childHudList)
            if (hud.IsActive) hud.OnLateUpdate(deltaTime);
    }

    public override void ForceHide()
    {
        _canvas.Enabled = false;
        Global.UIManager.CloseMsgPoppuWhenUIHide();
    }

    public override void RestoreFromForceHidden() => _canvas.Enabled = true;

    /// <summary>Asks whether to quit.</summary>
    public virtual void OnBackButton() => Global.UIManager.OpenMsgPopup(QuitQuestion, null, Host.Current.Quit);

    protected override void OnCreated()
    {
        base.OnCreated();
        _canvas = Owner.AddComponent<Canvas>();
        Owner.AddComponent<HitTester>();
        SetAutoLink();
    }

    /// <summary>The game of the scene begins once its page is there.</summary>
    protected override void OnStarted() => Global.GameManager.IngameSetting.IngamePage = this;

    /// <summary>When the page is destroyed its parts end here, as long as they are whole.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (this) return;
        foreach (var hud in _childHudList) hud.FinalizeHUD();
    }
}
