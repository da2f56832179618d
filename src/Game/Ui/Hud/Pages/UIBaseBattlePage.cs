using Engine.UI;

namespace Game;

/// <summary>
/// The page over a world. It finds the parts below it by their names, drives them and hides them together; other features reach
/// them through it.
/// </summary>
public partial class UIBaseBattlePage : UIScene
{
    /// <summary>The parts that most worlds share.</summary>
    [Authored] private UIMainHUD? _assetMainHUD;

    /// <summary>In the order in which they lie on the page.</summary>
    private readonly List<UIHUD> _childHudList = [];
    private Canvas _canvas = null!;
    private UIMainHUD? _mainHUD;

    /// <summary>What the screen after the battle shows.</summary>
    protected BattleResultData _battleResultData { get; } = new();

    public T? GetChildHUD<T>(eHUDName name) where T : UIHUD
    {
        foreach (var hud in _childHudList)
            if (hud && hud.eName == name) return hud as T;
        return null;
    }

    public IngameControlWidget? GetIngameControlWidget() => GetChildHUD<IngameControlWidget>(eHUDName.Controller);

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

    public void ShowLinkHUD(eHUDName name, bool isShow)
    {
        if (GetChildHUD<UIHUD>(name) is { } hud) hud.SetActive(isShow);
    }

    /// <summary>Begins to play: from now on every part is driven.</summary>
    public virtual void Init()
    {
        foreach (var hud in _childHudList) hud.InitializeHUD();
        ShowLinkHUD(eHUDName.ActionControl, false);
        if (GetChildHUD<UIBuffIconWidget>(eHUDName.BuffIcon) is not { } buffs) return;
        buffs.IsGameStart = true;
        buffs.InitializeBuffWidget();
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

    /// <summary>False behind maps and other screens.</summary>
    public bool IsSeen => _canvas.Enabled;

    public override void ForceHide()
    {
        _canvas.Enabled = false;
        Global.UIManager.CloseMsgPoppuWhenUIHide();
    }

    public override void RestoreFromForceHidden() => _canvas.Enabled = true;

    public virtual void ShowIngameUIs(bool show)
    {
        if (show) RestoreFromForceHidden();
        else ForceHide();
    }

    /// <summary>Asks whether to quit.</summary>
    public virtual void OnBackButton() => Global.UIManager.AskToQuit();

    /// <summary>Something came into the world.</summary>
    protected virtual void OnJoinCallback(object[] args) { }

    /// <summary>Something left the world.</summary>
    protected virtual void OnLeaveCallback(object[] args) { }

    protected override void OnCreated()
    {
        base.OnCreated();
        _canvas = Owner.AddComponent<Canvas>();
        Owner.AddComponent<HitTester>();
        if (_assetMainHUD)
        {
            _mainHUD = _assetMainHUD.Copy(Transform);
            _mainHUD.Transform.SetAsFirstSibling();
        }
        SetAutoLink();
    }

    /// <summary>The game of the scene begins once its page is there.</summary>
    protected override void OnStarted()
    {
        Global.GameManager.IngameSetting.IngamePage = this;
        Global.EventTriggerManager.AddListener(OnJoinCallback, QXEventTriggerType.Add);
        Global.EventTriggerManager.AddListener(OnLeaveCallback, QXEventTriggerType.Remove);
        Global.EventTriggerManager.AddListener(OnChangeBattlePowerCallback, QXEventTriggerType.BattlePowerChanged);
    }

    /// <summary>When the page is destroyed its parts end here, as long as they are whole.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (this) return;
        foreach (var hud in _childHudList) hud.FinalizeHUD();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (Global.EventTriggerManager is not { } bus) return;
        bus.DetachListener(OnJoinCallback, QXEventTriggerType.Add);
        bus.DetachListener(OnLeaveCallback, QXEventTriggerType.Remove);
        bus.DetachListener(OnChangeBattlePowerCallback, QXEventTriggerType.BattlePowerChanged);
    }
}
