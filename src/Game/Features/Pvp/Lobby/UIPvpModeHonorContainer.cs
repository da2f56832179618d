/*
 * Supplies the shared mode card with the values of the honor battle and adds its opening hours.
 * Init and each change of the hour rewrite the two texts through SetOpen.
 */
using Engine.UI;

namespace Game;

/// <summary>The card of the honor battle. It is open at some hours only, which it names.</summary>
public sealed partial class UIPvpModeHonorContainer : UIPvpModeContainer
{
    private const int ClosedPopup = 3001010, ShownWindows = 3;

    [Authored] private TextGraphic textOpen = null!;
    [Authored] private TextGraphic textOpenTime = null!;
    [Authored] private Button _btnHours = null!;

    /// <summary>
    /// The hour the texts were written for; -1 matches no hour.
    /// </summary>
    private int targetHour = -1;

    protected override string Lobby => nameof(UIPvpHonorScene);

    protected override ePVPType Mode => ePVPType.Honor;

    protected override int MostEntries => PVPHonorGameManager.GetBaseValue()?.MaxPVPCost ?? 0;

    public void OnAskForHours(Action ask) => _btnHours.OnClick.Set(ask);

    public override void Init(PVPThumbnail? thumbnail)
    {
        base.Init(thumbnail);
        SetOpen();
    }

    public void SetOpen()
    {
        // A local variable, because the call takes the number by reference and the constant cannot
        // be passed that way.
        var count = ShownWindows;
        (textOpen.Text, textOpenTime.Text) = PVPHonorGameManager.GetHonorBattleOpenString(ref count);
        targetHour = NetworkDevice.Now.Hour;
    }

    protected override bool IsOpenNow()
    {
        // The hours come first: outside them the popup appears and maintenance is not checked.
        if (PVPHonorGameManager.IsHonorBattleTime(out _, out _)) return PVPHonorGameManager.CheckMaintenance(null);
        Global.UIManager.OpenMsgPopup(ClosedPopup);
        return false;
    }

    protected override void OnLateFrame()
    {
        // Keeps a card that stays on screen from showing the texts of a past hour.
        if (NetworkDevice.Now.Hour != targetHour) SetOpen();
    }
}
