/*
 * Runs the choices of a player whose character has fallen. SetReviveWidgetInfo stores owner and
 * price and clears the request flag; change events set the state, and both paths end in
 * SetReviveUI, which redraws the page. Paid and free revival both go through Ask, which lets one
 * request run at a time. The automatic countdown calls OnRevive too, so the flag in Ask also holds
 * back its repeated calls.
 */
using Engine.UI;

namespace Game;

/// <summary>
/// Shown over the own character's body where companions may help it up. Until then the player can pay, begin anew where one arrives,
/// watch the others or leave.
/// </summary>
public partial class UIReviveWidget : UIHUD, IRevivePart
{
    private const int NotEnough = 6000100;

    [Authored] private SceneObject deadModeObj = null!;
    [Authored] private SceneObject viewModeObj = null!;
    [Authored] private UICostButton cashReviveBtn = null!;
    [Authored] private UICostButton cashReviveBtnViewMode = null!;
    [Authored] private Button reviveBtn = null!;
    [Authored] private Button viewBtn = null!;
    [Authored] private Button giveupBtn = null!;

    /// <summary>Ends watching.</summary>
    [Authored] private Button backBtn = null!;

    [Authored] private UICharGrowthPopup? charGrowthPopup;

    private Commander? _ownerCharacter;
    private int _needCash;
    /// <summary>
    /// Set from the moment a request is sent; only a refusal or new widget info clears it, so an
    /// accepted request is not sent twice.
    /// </summary>
    private bool _sendRevive;

    private static BattleGameManager? Battle => Level.Instance.Live()?.GetGameMgr<BattleGameManager>();

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        if (charGrowthPopup) charGrowthPopup.InitOpen();
        SetActive(false);
    }

    public void SetReviveWidgetInfo(Commander owner, int needCash)
    {
        (_ownerCharacter, _needCash, _sendRevive) = (owner, needCash, false);
        var world = Global.GameManager.IngameSetting.World;
        reviveBtn.Show(!world.RisesByItself);
        cashReviveBtn.Show(true);
        cashReviveBtnViewMode.Show(true);
        giveupBtn.Show(world.AllowsGivingUp);
        // Comes last, since it draws the price and the comment from the fields set above.
        SetReviveUI();
    }

    /// <summary>Watches the others, if somebody still stands, or looks at the own character again.</summary>
    public void SetViewMode(bool isViewmode)
    {
        // The battle manager's answer decides, not the wish: without a battle, or if it declines,
        // the own character's view is shown.
        var isWatching = Battle?.SetViewMode(isViewmode) == true;
        deadModeObj.Show(!isWatching);
        viewModeObj.Show(isWatching);
        SetReviveUI();
    }

    /// <summary>The character stands up by itself in a moment.</summary>
    public void DisableRevive()
    {
        cashReviveBtn.Show(false);
        cashReviveBtnViewMode.Show(false);
        reviveBtn.Show(false);
        giveupBtn.Show(false);
    }

    public void OnRevive() => Ask(isCash: false).LeaveRunning();

    public void OnCashRevive()
    {
        // Tested before the purse, so that no message about missing goods appears while a request
        // is pending.
        if (_sendRevive) return;
        if (DB.RecordHost.Player.CheckPlayerGoods(eCostType.BonusCash, _needCash)) Ask(isCash: true).LeaveRunning();
        else Global.UIManager.OpenMsgPopup(NotEnough);
    }

    public void OnViewMode() => SetViewMode(true);

    public void OnGiveUp() => Global.UIManager.FindChildHUD<UIShortcutWidget>(eHUDName.Shortcut)?.SetReturnTownPopup();

    /// <summary>
    /// Bound to creation rather than enabling, so state changes arrive even while the widget is
    /// hidden.
    /// </summary>
    protected override void OnCreated() => Global.EventTriggerManager.AddListener(SetReviveState, QXEventTriggerType.ChangeReviveState);

    protected override void OnStarted()
    {
        base.OnStarted();
        cashReviveBtn.onClickCallBack = cashReviveBtnViewMode.onClickCallBack = _ => OnCashRevive();
        reviveBtn.OnClick.Set(OnRevive);
        viewBtn.OnClick.Set(OnViewMode);
        giveupBtn.OnClick.Set(OnGiveUp);
        backBtn.OnClick.Set(() => SetViewMode(false));
    }

    protected override void OnEnabled()
    {
        SetViewMode(false);
        if (charGrowthPopup) charGrowthPopup.Open();
    }

    protected override void OnDestroyed() => Global.EventTriggerManager?.DetachListener(SetReviveState, QXEventTriggerType.ChangeReviveState);

    /// <summary>One request at a time; whoever is refused may ask again.</summary>
    private async Task Ask(bool isCash)
    {
        if (_sendRevive || _ownerCharacter.Live() is not { } owner) return;
        _sendRevive = true;
        if (await owner.Battle.SendRevive(isCash)) return;
        _sendRevive = false;
        // The countdown starts at its constant plus 1 and asks once it drops below 1. With a
        // constant of 5 it starts at 6, so the next try comes after about 5 seconds instead of in
        // the next frame.
        BeginCountdown();
    }
}
