using Engine.UI;

namespace Game;

/// <summary>Whoever has fallen in a guildhall gets up at a press, for nothing.</summary>
public sealed partial class UIGuildAgitReviveHUD : UIHUD, IRevivePart
{
    [Authored] private Button _btnCashRevive = null!;
    [Authored] private UICharGrowthPopup? charGrowthPopup;

    private Commander? _ownerCharacter;
    private bool _sendRevive;

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        if (charGrowthPopup) charGrowthPopup.InitOpen();
    }

    /// <summary>Begins anew with each death.</summary>
    public void SetReviveWidgetInfo(Commander Owner, int needCash = 0) => (_ownerCharacter, _sendRevive) = (Owner, false);

    public void OnRevive()
    {
        if (!_sendRevive) Revive().LeaveRunning();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnCashRevive.OnClick.Set(OnRevive);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (charGrowthPopup) charGrowthPopup.Open();
    }

    /// <summary>Who is refused may ask again.</summary>
    private async Task Revive()
    {
        if (_ownerCharacter.Live() is not { } owner) return;
        _sendRevive = true;
        if (!await owner.Battle.SendRevive(true)) _sendRevive = false;
    }
}
