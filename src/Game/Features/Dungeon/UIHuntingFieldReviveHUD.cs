/*
 * Offers a fallen character paid revival or a way out. SetReviveWidgetInfo takes in the new death,
 * sets the price and the exit for the kind of world, and starts or stops the countdown to town.
 * OnUpdate drives that countdown, which ends in OnTown just as the button does. _sendRevive is
 * shared by both ways: while a paid request is pending or granted, it blocks another and holds the
 * countdown.
 */
using DB;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>
/// Shown when the own character lies dead in a field or the challenge tower: it can pay and get up where it lies, or go. From a field it
/// goes by itself after a while.
/// </summary>
public partial class UIHuntingFieldReviveHUD : UIHUD
{
    private const int NotEnough = 6000100, GoToTown = 140014, LeaveTower = 42000100, TownInSeconds = 908000102, FelledBy = 908000108, NothingLost = 908000109;

    [Authored] private UICostButton _btnCashRevive = null!;
    [Authored] private Button _btnTown = null!;
    [Authored] private TextGraphic btnText = null!;
    [Authored] private TextGraphic gotoTownCountText = null!;
    [Authored] private UICharGrowthPopup? charGrowthPopup;

    /// <summary>Who struck last, and that it costs nothing.</summary>
    [Authored] private TextGraphic _comfort = null!;

    private Commander? _ownerCharacter;
    private eCostType _needCostType;
    private int _needCash;
    private bool _sendRevive;
    private bool _gotoTownCountStart;
    private float _gotoTownRemainTime;
    /// <summary>
    /// -1 can't equal a clamped count, so the first update after a start always writes the text.
    /// </summary>
    private int _shownSeconds = -1;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private bool IsGuideShown => charGrowthPopup.Live() is { Owner.Active: true };

    private bool IsHelped => _ownerCharacter.Live() is { Battle.CurrentReviveState: eReviveState.eReviveWating or eReviveState.eReviveComplete };

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        if (charGrowthPopup) charGrowthPopup.InitOpen();
    }

    /// <summary>Begins anew with each death.</summary>
    public void SetReviveWidgetInfo(Commander Owner, int needCash, eCostType costType)
    {
        (_ownerCharacter, _needCash, _needCostType, _sendRevive) = (Owner, needCash, costType, false);
        _btnCashRevive.ShowPrice(costType, needCash);
        // Opened before IsGuideShown is read below: while the guide is up, no countdown begins.
        if (charGrowthPopup) charGrowthPopup.Open();
        var isTower = Ingame.WorldType == eWorldType.ChallengeTower;
        _comfort.Show(!isTower);
        btnText.SetText(isTower ? LeaveTower : GoToTown);
        _btnTown.OnClick.Set(isTower ? OnExit : OnTown);
        if (isTower || IsGuideShown) StopAutoMoveToTown();
        else StartAutoMoveToTown();
    }

    public void TellWho(int attackerSceneId)
    {
        if (Global.ObjectManager.FindByNID<Commander>(attackerSceneId)?.DisplayName is { Length: > 0 } name) _comfort.SetText(FelledBy, name);
        else _comfort.SetText(NothingLost);
    }

    public void StartAutoMoveToTown()
    {
        (_gotoTownCountStart, _gotoTownRemainTime, _shownSeconds) = (true, eConstValue.FIELD_DIE_RETURN_TIME.GetConstFloatValue(), -1);
        gotoTownCountText.Show(true);
        // A step of 0 writes the full time at once instead of on the next frame.
        UpdateAutoMoveToTown(0);
    }

    public void StopAutoMoveToTown()
    {
        _gotoTownCountStart = false;
        gotoTownCountText.Show(false);
    }

    public override void OnUpdate(float deltaTime) => UpdateAutoMoveToTown(deltaTime);

    public void OnCashRevive()
    {
        if (_sendRevive) return;
        // The purse is checked first, so that without enough goods no request is sent and a
        // message appears instead.
        if (RecordHost.Player.CheckPlayerGoods(_needCostType, _needCash)) Revive().LeaveRunning();
        else Global.UIManager.OpenMsgPopup(NotEnough);
    }

    /// <summary>The nearest town that is open to the player, else that of the zone.</summary>
    public void OnTown()
    {
        // Stopped first, else the countdown, once at zero, would ask for the journey again on
        // every frame. Without a town to go to, the player stays and the count remains off.
        StopAutoMoveToTown();
        if (ZoneTravel.FindNearestTown() is { } town) Main.Instance.RequestJoinWorld(eWorldType.Town, town, 0, 0);
    }

    public void OnExit() => Level.Instance.Live()?.GetGameMgr<ChallengeTowerGameManager>()?.OnGameEnd(eGameResult.GameResult_Lose);

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnCashRevive.onClickCallBack = _ => OnCashRevive();
    }

    /// <summary>Who has paid is not carried off meanwhile; who is refused may ask again.</summary>
    private async Task Revive()
    {
        if (_ownerCharacter.Live() is not { } owner) return;
        // Set before the await, so that neither a second click nor the countdown acts while the
        // answer is pending.
        _sendRevive = true;
        if (!await owner.Battle.SendRevive(true)) _sendRevive = false;
    }

    private void UpdateAutoMoveToTown(float deltaTime)
    {
        // A pending payment or help from others only pauses the count. If either falls through, it
        // goes on from the remaining time.
        if (!_gotoTownCountStart || _sendRevive || IsHelped) return;
        _gotoTownRemainTime -= deltaTime;
        // Halves round to the even number: 3.5 shows 4 and 2.5 shows 2. At 0.5 it already shows 0,
        // though the journey begins only when the time itself reaches zero.
        var seconds = (int)MathF.Round(Math.Max(0, _gotoTownRemainTime), MidpointRounding.ToEven);
        if (seconds != _shownSeconds) gotoTownCountText.Text = TextExtension.GetText(TownInSeconds, _shownSeconds = seconds);
        if (_gotoTownRemainTime <= 0) OnTown();
    }
}
