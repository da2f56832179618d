using DB;
using Engine.UI;
using TBL.RewardTable;
using TBL.Shop;
using UIExtension;
using static Game.UIEventRewardScene;

namespace Game;

/// <summary>
/// A step of an event: what it gives, whether that waits, and a button that takes or buys it. What a press calls gets the number of
/// the reward. Cards show the first part of a reward, rows several.
/// </summary>
public sealed partial class UIEventRewardItemSlot : Component
{
    public const int TakeEarlierFirst = 13000003;

    private static readonly RewardKind[] s_kinds = [RewardKind.Cost, RewardKind.Item, RewardKind.ClassItem, RewardKind.Title, RewardKind.Guardian];

    [Authored] private RewardItemSlot? _rewardItemSlot;
    [Authored] private RewardItemSlot[] _rewardItemSlotArray = [];
    [Authored] private SceneObject? _highlightEffectObject;
    [Authored] private SceneObject? _receivedEffect;
    [Authored] private Button? _slotBtn;
    [Authored] private Button? _rewardBtn;
    [Authored] private ButtonLook? _rewardBtnLook;
    [Authored] private TextGraphic? _rewardBtnText;
    [Authored] private UICostButton? _buyBtn;
    [Authored] private TextGraphic[] _descTextes = [];

    private int _rewardID = -1;
    private RewardItemStateType _stateType = RewardItemStateType.None;
    private Action<int>? _clickReceiveRewardCallBack;

    /// <summary>What a reward is made of, in the order in which events show it.</summary>
    internal static IEnumerable<RewardPart> PartsOf(int rewardID_) => FixedReward.Map_.GetValueOrDefault(rewardID_)?.Parts(RecordHost.Player.class_type, s_kinds) ?? [];

    /// <summary>Shows the first part of a reward. A press takes it, once it waits.</summary>
    /// <param name="descID_">Says for what it is given, with <paramref name="count_"/> of it.</param>
    public void SetData(int rewardID_, int descID_, int count_, RewardItemStateType stateType_, Action<int>? clickReceiveRewardCallBack_)
    {
        Begin(rewardID_, stateType_, clickReceiveRewardCallBack_);
        if (PartsOf(rewardID_).FirstOrDefault() is { Count: > 0 } part) _rewardItemSlot!.Show(part);
        _rewardItemSlot!.SetItemDescText(TextExtension.GetText(descID_, count_));
        ShowState();
    }

    /// <summary>Shows a thing that is no reward of its own.</summary>
    public void SetData(RewardPart part_, RewardItemStateType stateType_)
    {
        Begin(_rewardID, stateType_, null);
        _rewardItemSlot!.Show(part_);
        ShowState();
    }

    /// <summary>Shows all parts of a reward; those that were taken are marked.</summary>
    public void SetMultipleRewardData(int rewardID_, RewardItemStateType stateType_)
    {
        Begin(rewardID_, stateType_, null);
        _rewardItemSlotArray.Show(PartsOf(rewardID_));
        foreach (var slot in _rewardItemSlotArray) slot.SetActivehighlightEffect(stateType_ == RewardItemStateType.Received);
    }

    /// <param name="clickRewardBtnCallBack_">Null for a button that only says how things are.</param>
    public void SetRewardBtn(string text_, Action<int>? clickRewardBtnCallBack_)
    {
        _buyBtn.Show(false);
        if (_rewardBtn == null) return;
        _rewardBtn.Show(true);
        _rewardBtn.Interactable = clickRewardBtnCallBack_ != null;
        _rewardBtn.OnClick.Set(() => clickRewardBtnCallBack_?.Invoke(_rewardID));
        _rewardBtnText.SetText(text_);
        if (_rewardBtnLook) _rewardBtnLook.Kind = _stateType == RewardItemStateType.Receivable ? ButtonKind.Main : ButtonKind.Secondary;
    }

    public void SetBuyBtn(ShopOffer offer_, Action clickBuyBtnCallBack_)
    {
        _rewardBtn.Show(false);
        if (_buyBtn == null) return;
        _buyBtn.Show(true);
        _buyBtn.ShowPrice(offer_.useCostType, offer_.costValue);
        _buyBtn.onClickCallBack = _ => clickBuyBtnCallBack_();
    }

    public void SetItemSlotDescText(string desc_) => _rewardItemSlot!.SetItemDescText(desc_);

    public void SetDescTextes(string desc0_, string desc1_)
    {
        foreach (var (text, desc) in _descTextes.Zip((string[])[desc0_, desc1_]))
        {
            text.Text = desc;
            text.Show(desc.Length > 0);
        }
    }

    private void Begin(int rewardID_, RewardItemStateType stateType_, Action<int>? take)
    {
        (_rewardID, _stateType, _clickReceiveRewardCallBack) = (rewardID_, stateType_, take);
        if (_slotBtn) _slotBtn.OnClick.Set(_OnClickRewardItemSlot);
    }

    private void ShowState()
    {
        var waits = _stateType is RewardItemStateType.Receivable or RewardItemStateType.NeedPrevRewardReceive;
        _rewardItemSlot!.SetActivehighlightEffect(waits);
        // The icon takes the reward as well as what is around it.
        _rewardItemSlot.onClickSlotCallback = waits && _clickReceiveRewardCallBack != null ? _ => _OnClickRewardItemSlot() : null;
        _highlightEffectObject.Show(waits);
        _receivedEffect.Show(_stateType == RewardItemStateType.Received);
    }

    private void _OnClickRewardItemSlot()
    {
        if (_clickReceiveRewardCallBack != null && _stateType == RewardItemStateType.Receivable) _clickReceiveRewardCallBack(_rewardID);
        else if (_clickReceiveRewardCallBack != null && _stateType == RewardItemStateType.NeedPrevRewardReceive) Global.UIManager.OpenMsgPopup(TakeEarlierFirst);
        else if (_rewardItemSlot) _rewardItemSlot.OnPointerClick(null);
    }
}
