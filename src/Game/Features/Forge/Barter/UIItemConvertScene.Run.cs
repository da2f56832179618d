/*
 * Carries out the chosen exchange as many times as the player asked, with a gauge that fills
 * before each one. The convert button checks the offer and starts the run; OnFrame moves the gauge
 * and sends the request when the time is up. The reply opens a result window, and closing that
 * window either continues the run or ends it. StopAutoConvert is the common way out, and it also
 * fetches the server counts put off during the run. The run works on _selected, _pieces and
 * _count, which the selection side of the scene fills.
 */
using DB.game;
using Engine.UI;
using OutGame;
using UIExtension;

namespace Game;

// One exchange after another.
public sealed partial class UIItemConvertScene
{
    private const int ProgressText = 68700213, ConvertedText = 68700217, SumText = 68700219, NoRoom = 22000010, ChooseCount = 22000020, NoneLeft = 22000030, Stopped = 22000090, IsLocked = 7002000;

    [Authored] private Button _btnConvert = null!;
    [Authored] private Button _btnCancel = null!;
    [Authored] private SceneObject _gauge = null!;
    [Authored] private Image _gaugeFill = null!;
    [Authored] private SceneObject _convertFx = null!;
    [Authored] private TextGraphic _txtState = null!;
    [Authored] private CanvasGroup _headerGroup = null!;
    [Authored] private CanvasGroup _listGroup = null!;
    [Authored] private UIItemConvertResultWidget _result = null!;

    private readonly TimedRun _run = new();

    /// <summary>Exchanges of this run that brought something.</summary>
    private int _succeeded;

    protected override void OnFrame()
    {
        // The check is made again here because goods and counts can have changed while the gauge
        // was filling. It fails when nothing is selected, which is why _selected can be used
        // without a test.
        if (_run.Advance())
        {
            if (CheckConvert()) RequestItemConvert(_selected!).LeaveRunning();
            else StopAutoConvert();
        }
        // Asked after the block above, since StopAutoConvert may just have ended the run.
        if (_run.IsActive) _gaugeFill.FillAmount = _run.Share;
    }

    private void PrepareRun()
    {
        _btnConvert.OnClick.Set(() =>
        {
            // Pieces of equipment go through UseUp first, and the run begins when that calls
            // StartAutoConvert back.
            if (!_run.IsActive && CheckConvert()) ForgeUtility.UseUp(_pieces.Values.Select(static uid => Player.FindEquipItem(uid)), keepsEnchantment: false, StartAutoConvert);
        });
        _btnCancel.OnClick.Set(() =>
        {
            StopAutoConvert();
            Screens.OpenMsgPopup(Stopped);
        });
        _result.OnCloseCallback = OnNotify_CloseConvertResult;
        ShowRun();
    }

    private void StartAutoConvert()
    {
        _succeeded = 0;
        _run.Begin(_count.count, _selected!.tblConvertInfo.ConvertTime);
        ShowRun();
    }

    private void ShowRun()
    {
        // During a run the offer, the number and the payback window stay locked, because the next
        // exchange reads _selected and _count afresh.
        _headerGroup.Interactable = _listGroup.Interactable = _count.Enabled = _btnPayback.Interactable = !_run.IsActive;
        _btnConvert.Show(!_run.IsActive);
        _btnCancel.Show(_run.IsActive);
        _gauge.Show(_run.IsActive);
        _convertFx.Show(_run.IsActive);
        _txtState.SetText(ProgressText, _run.Number, _run.Goal);
    }

    /// <summary>Whether one more exchange is possible; tells the player why not.</summary>
    private bool CheckConvert()
    {
        if (_selected is not { } offer) return false;
        var row = offer.tblConvertInfo;
        // Equipment goes to the inventory and other goods to the storage, so the room is looked
        // for in different places.
        var isFull = offer.tblItem.ItemGroupType == eItemGroupType.Equipment ? Player.CheckInventoryIsFull(row.ConvertItemCount) : Player.CheckStorageIsFull(row.ConvertItemID, row.ConvertItemCount);
        // What comes back of a failure needs room, too.
        isFull |= row.DefaultProb != row.SuccessProb && row.PaybackItemID.Zip(row.ItemPaybackCount).Any(static back => back.Second > 0 && Player.CheckStorageIsFull(back.First, back.Second));
        // A place still at 0, or one whose piece is gone, gives null here and is reported below as
        // a lack of resources.
        var pieces = _pieces.Values.Select(static uid => Player.inventory.Find(piece => piece.item_uid == uid)).ToList();
        // The first obstacle that applies is the one the player reads. The test for locked pieces
        // has to stay behind the one for null, because it looks into the piece.
        var obstacle = !offer.CheckServerLimitCount() ? NoneLeft
            : pieces.Exists(static piece => piece is null) ? (int)eSERVER_ERROR.NOT_ENOUGH_RESOURCE
            : offer.GetCanMakeCount() < 1 ? (int)eSERVER_ERROR.NOT_ENOUGH_RESOURCE
            : _count.count < 1 ? ChooseCount
            : isFull ? NoRoom
            : pieces.Exists(static piece => piece!.is_lock) ? IsLocked : 0;
        if (obstacle != 0) Screens.OpenMsgPopup(obstacle);
        // Pieces are looked into only when there was no obstacle, so none of them is null here.
        return obstacle == 0 && !pieces.Exists(static piece => ItemMananger.CheckItemOptionOpenPending(piece!.item_uid, true));
    }

    private async Task RequestItemConvert(ItemConvertData offer)
    {
        RewardInfo? reward = null;
        var pieces = _pieces.Values.ToList();
        // Counted before the request, because the exchange uses the pieces up and their gems could
        // not be looked up afterwards.
        var gems = Player.inventory.Where(piece => pieces.Contains(piece.item_uid)).Sum(static piece => piece.GetEquipedGemCount());
        await Requests.Ask(server => server.ItemConvertProcess(offer.tblConvertInfo.ID, pieces.Count == 0 ? null : pieces), reply => reward = reply.out_reward_info);
        // The scene may have been closed or destroyed during the wait; then nothing on it may be
        // touched.
        if (!this || OpenState is EUIOpenState.OnClosing or EUIOpenState.Closed) return;
        // No reward means that the reply did not come through, which ends the run. A failed
        // exchange, in contrast, has a reward without the wanted item.
        if (reward is null)
        {
            StopAutoConvert();
            return;
        }
        _run.Count();
        ShowResult(offer, reward, gems);
        // The pieces just used are gone, so new ones are chosen before RefreshHeld shows the
        // needs. OnUpdateGoods does nothing during a run, so the refresh has to come from here.
        ChoosePieces();
        RefreshHeld();
    }

    private void ShowResult(ItemConvertData offer, RewardInfo reward, int gems)
    {
        // Success is read from the reward itself: the exchange worked if the offered item is among
        // the things received.
        t_item? made = ((IEnumerable<t_item>)[.. reward.items, .. reward.consumeItems, .. reward.costumeItems]).FirstOrDefault(item => item.item_id == offer.tblItem.ID);
        if (made is not null) _succeeded++;
        // The order matters: the special window is opened only for a success with a limited offer.
        // In the other cases, or if it can't be opened, the plain result does. Both windows report
        // their closing to the same method, which the run needs to go on.
        if (made is null || !offer.IsLimited || Screens.OpenUI<UIItemMakeReusltScene>(false) is not { } rarity)
        {
            _result.SetData(made is not null, offer.tblItem, offer.tblConvertInfo.ConvertItemCount);
            return;
        }
        rarity.OnCloseCallback = OnNotify_CloseConvertResult;
        rarity.SetTitle(ConvertedText);
        rarity.SetTweenPositionFormTarget(_mainSlot.Transform);
        if (made is t_equip_item piece) rarity.SetData(piece, gems);
        else if (made is t_consume_item stack) rarity.SetData(stack);
        else if (made is t_costume_equip_item costume) rarity.SetData(costume);
    }

    private void OnNotify_CloseConvertResult()
    {
        // A window that closes when the run isn't waiting for it must not start another exchange.
        if (!_run.IsWaiting) return;
        if (_run.IsDone || !CheckConvert())
        {
            StopAutoConvert();
            return;
        }
        _run.Continue(_selected!.tblConvertInfo.ConvertTime);
        ShowRun();
    }

    private void StopAutoConvert()
    {
        // Read before End, which closes the run. The summary is for runs of more than one exchange
        // with at least one success.
        var isRow = _run is { IsActive: true, Goal: > 1 } && _succeeded > 0;
        _run.End();
        ShowRun();
        RefreshHeld();
        if (isRow && _selected is { } offer && Screens.OpenUI<UICommonRewardPopup>(false) is { } popup)
        {
            // The sum is the yield of one exchange times the successes: 3 items each and 4
            // successes show 12.
            popup.InitConvertItem(new t_local_item(offer.tblItem.ID), offer.tblConvertInfo.ConvertItemCount * _succeeded);
            popup.SetTitle(TextExtension.GetText(SumText, _run.Number - 1));
        }
        if (_selected is { IsLimited: true } limited) AskCount(limited).LeaveRunning();
        // The selected offer is left out if it is the stale one, since the line above has already
        // asked for it.
        if (_all.Find(offer => offer.tblConvertInfo.ID == _staleCount) is { } stale && stale != _selected) AskCount(stale).LeaveRunning();
        _staleCount = 0;
    }
}
