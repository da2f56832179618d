using Engine.UI;

namespace Game;

/// <summary>
/// A window that the <see cref="UIManager"/> opens by its class name. Each opening makes a new object from the class's template; each
/// finished close destroys it.
/// </summary>
public abstract partial class UIWidget : Component
{
    public EUILayer Layer = EUILayer.Scene;

    /// <summary>Whether the back key may reach this widget.</summary>
    public bool IsAllowBackButton = true;

    /// <summary>Somebody waits for the player's answer: it stays open while he goes from screen to screen.</summary>
    public bool OutlivesScreens;

    /// <summary>A panel at the left edge. The latest of them covers the others.</summary>
    public bool StandsAtLeft;

    [Authored] private bool _leavesWorldInUse;

    /// <summary>The day whose counts it shows.</summary>
    private DateTime _day;

    /// <summary>Leaves the fields of all components below as the template set them.</summary>
    public bool isSkipAutolink;

    /// <summary>Stands at an edge while one plays on: keys keep what they mean in the world.</summary>
    public virtual bool LeavesWorldInUse => _leavesWorldInUse;

    /// <summary>What the back key does; bound in the template.</summary>
    public Callbacks backButtonCallBack { get; } = new();

    public EUIOpenState OpenState { get; set; }

    /// <summary>When it was opened, in unscaled seconds.</summary>
    internal double OpenedTime { get; private protected set; }

    /// <summary>True from the widget's initialisation until it is finalised, however often it is hidden.</summary>
    public bool IsActive { get; protected set; }

    public Rect Rect { get; private set; } = null!;

    /// <summary>Links the fields of all components below and wakes the object.</summary>
    public virtual void InitializeWidget()
    {
        UIAutoLinkHelper.AutoLink(Owner);
        Rect = Owner.GetComponent<Rect>() ?? Owner.AddComponent<Rect>();
        Activate();
    }

    /// <summary>Wakes the object again, without linking.</summary>
    public virtual void InitializeWidget(object? t) => Activate();

    public virtual void FinalizeWidget()
    {
        StopAllRoutines();
        Owner.SetActive(false);
        IsActive = false;
    }

    /// <summary>Midnight has passed, perhaps while another screen lay over this one: what is counted by the day or week has to be shown anew.</summary>
    protected virtual void OnNewDay() { }

    internal void FollowDay()
    {
        if (_day == NetworkDevice.Now.Date) return;
        _day = NetworkDevice.Now.Date;
        OnNewDay();
    }

    /// <summary>Called each frame while the manager drives the widget.</summary>
    public virtual void OnUpdate(float deltaTime) { }

    public virtual void OnLateUpdate(float deltaTime) { }

    public virtual void OnFixedUpdate(float deltaTime) { }

    public virtual void OnRemoveSelf() => StopAllRoutines();

    /// <summary>The last step of every opening.</summary>
    /// <param name="RightNow">Skips the state in which a widget moves in.</param>
    public void OnOpen(bool RightNow)
    {
        (OpenedTime, _day) = (Clock.UnscaledTime, NetworkDevice.Now.Date);
        if (!RightNow) OpenState = EUIOpenState.OnOpening;
        OnOpenComplete();
    }

    protected virtual void OnOpenComplete() => OpenState = EUIOpenState.Opened;

    /// <summary>Asks the widget to close. One that overrides this decides when <see cref="OnCloseComplete"/> follows.</summary>
    public virtual void OnClose(bool RightNow)
    {
        if (!RightNow) OpenState = EUIOpenState.OnClosing;
        OnCloseComplete();
    }

    protected virtual void OnCloseComplete()
    {
        OpenState = EUIOpenState.Closed;
        Global.UIManager.CloseUI(this, false);
    }

    /// <summary>Hides the widget; it stays open.</summary>
    public virtual void ForceHide()
    {
        Owner.SetActive(false);
        Global.UIManager.CloseTooltips();
    }

    public virtual void RestoreFromForceHidden() => Owner.SetActive(true);

    /// <summary>Whether the template bound anything to the back key; what code adds does not count.</summary>
    public bool IsCustomBackButtonEvent() => backButtonCallBack.AuthoredCount > 0;

    /// <summary>The back key reached this widget; it does nothing while a request runs.</summary>
    public void SetEventBackButton()
    {
        if (!IsCustomBackButtonEvent()) Log.Error("백버튼 이벤트가 등록되어 있지 않다.");
        else if (!Global.UIManager.IsNetworkCommunicationProgress()) backButtonCallBack.Invoke();
    }

    private void Activate()
    {
        Owner.SetActive(true);
        IsActive = true;
    }
}
