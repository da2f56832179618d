using DB;
using Engine.UI;
using System.Globalization;
using System.Numerics;
using TBL.ItemTable;
using TBL.PotionTable;
using UIExtension;

namespace Game;

/// <summary>Drinks the health potion that the player has chosen, at a press or by itself when health gets low. Then it has to rest.</summary>
public partial class PotionButtonInfo : UIControlButtonInfo
{
    private const int NoneLeft = 101103, InGoodHealth = 20070024;
    private const float MessageSeconds = 5;

    /// <summary>Opens the choice, and points at it while it is open.</summary>
    [Authored] private Button potionSettingBtn = null!;

    /// <summary>How much of the rest is left.</summary>
    [Authored] private Image gaugeImage = null!;
    [Authored] private Image iconImage = null!;
    [Authored] private TextGraphic itemCout = null!;

    /// <summary>Seconds of the rest.</summary>
    [Authored] private TextGraphic _seconds = null!;

    /// <summary>Shows that the potion is drunk by itself.</summary>
    [Authored] private SceneObject auto_effect = null!;
    [Authored] private Button _button = null!;
    [Authored] private Color _missing = Color.White;

    /// <summary>Does the same.</summary>
    [Authored] private Key _key;

    private int _currentItemId;
    private int _currentItemCount;

    /// <summary>The stack from which the next one comes.</summary>
    private ItemUid _currentItemUID;

    /// <summary>Drinks by itself down from this part of the health; 0 for never.</summary>
    private float _autoCondition;
    private float _hpRatio;
    private float coolTime;

    /// <summary>The channel counts on while the button is hidden, as after a fall.</summary>
    private double _restedAt;

    private float remainTime => MathF.Max(0, (float)(_restedAt - Clock.GameTime));

    /// <summary>Takes over what the character in play has chosen.</summary>
    public void Initialize()
    {
        if (OwnPlayer.Current?.Battle is { } battle) _hpRatio = battle.MaxHealthPoint > 0 ? (float)battle.HealthPoint / battle.MaxHealthPoint : 0;
        OnChangeOption();
        _SetPostionSettinhBtn(false);
    }

    /// <param name="autoUseCodition">Drinks by itself from so many per cent of health down.</param>
    public void ChangePotionInfo(int itemID, float autoUseCodition)
    {
        _autoCondition = autoUseCodition * 0.01f;
        ChangePotionItem(itemID);
        OnPlayerChangeHP(_hpRatio);
    }

    public void ChangePotionItem(int itemID)
    {
        _currentItemId = itemID;
        if (Item.Map_.TryGetValue(itemID, out var item)) iconImage.ShowSprite(Global.UIManager.GetIconSprite(item.IconName, pooling: true));
        CheckPotionCount();
    }

    /// <summary>Counts the potions anew. The smallest stack is used up first.</summary>
    public void CheckPotionCount()
    {
        var stacks = RecordHost.Player.consume_inventory.FindAll(stack => stack.item_id == _currentItemId);
        _currentItemCount = stacks.Sum(static stack => stack.count);
        _currentItemUID = stacks.MinBy(static stack => stack.count)?.item_uid ?? 0;
        itemCout.Text = _currentItemCount.ToString(CultureInfo.InvariantCulture);
        iconImage.Color = _currentItemCount > 0 ? Color.White : _missing;
        auto_effect.SetActive(_currentItemCount > 0 && _autoCondition > 0);
        _button.Interactable = _currentItemCount > 0 && remainTime <= 0;
    }

    /// <summary>Drinks one, if that makes sense now.</summary>
    public void OnUsePotion()
    {
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live() is not { IsChannelLoadingComplete: true } game) return;
        if (_currentItemCount < 1) Global.UIManager.OpenMsgPopup(NoneLeft);
        else if (_hpRatio >= 1) game.AddScreenMessageText(InGameTextMsgType.Game, TextExtension.GetMessageText(InGoodHealth), MessageSeconds, 0, clearPrevTexts: true);
        else if (remainTime <= 0 && _hpRatio > 0)
        {
            Rest();
            SendUsePotion().LeaveRunning();
        }
    }

    public void RefreshPotionCoolTime(params object[] args) => coolTime = PotionRest.Seconds(RecordHost.Player.vipInfo.level);

    protected override void OnCreated()
    {
        potionSettingBtn.OnClick.Set(_OpenPotionSettingInfo);
        RefreshPotionCoolTime();
        ShowRest();
        Listen(true);
    }

    protected override void OnFrame()
    {
        if (_key != Key.None && Input.WentDown(_key) && Global.UIManager.IsWorldInFront) OnUsePotion();
        if (gaugeImage.FillAmount <= 0) return;
        ShowRest();
        if (remainTime <= 0) _button.Interactable = true;
    }

    protected override void OnDestroyed() => Listen(false);

    private void Listen(bool on)
    {
        if (Global.EventTriggerManager is not { } bus) return;
        bus.Hear(on, QXEventTriggerType.PlayerChangeHP, OnPlayerChangeHP);
        bus.Hear(on, QXEventTriggerType.UsePotion, OnPotionUsed);
        bus.Hear(on, QXEventTriggerType.ChangeEnvironmentOption, OnChangeOption);
        bus.Hear(on, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
        bus.Hear(on, QXEventTriggerType.VIPLevelChanged, RefreshPotionCoolTime);
    }

    /// <summary>Only a change of health makes it drink by itself; the end of a rest alone does not.</summary>
    private void OnPlayerChangeHP(params object[] args)
    {
        _hpRatio = (float)args[0];
        if (_autoCondition > 0 && _hpRatio <= _autoCondition && _currentItemCount > 0 && remainTime <= 0) OnUsePotion();
    }

    private void OnPotionUsed(object[] args)
    {
        CheckPotionCount();
        if (_currentItemCount == 0) Global.UIManager.OpenMsgPopup(NoneLeft);
    }

    private void OnChangeOption(params object[] args) => ChangePotionInfo(PotionSetting.GetEquipedPotionItemId(), PotionSetting.AutomaticUse);

    private void OnUpdateGoods(object[] args) => CheckPotionCount();

    private async Task SendUsePotion()
    {
        if (await ItemMananger.RequestUseItemAsync(_currentItemUID, useProgress: false) != eSERVER_ERROR.SUCCESS || this.Live() is null) return;
        CheckPotionCount();
        var ui = Global.UIManager;
        ui.OnChangePotionCount();
        if (ui.GetUI(nameof(UIInventoryEquipPage)) is not UIInventoryEquipPage bag) return;
        if (_currentItemCount == 0) ui.CloseUI<UIItemDetailWidget>(false);
        bag.RefreshInventory(false);
    }

    private void Rest()
    {
        _restedAt = Clock.GameTime + coolTime;
        _button.Interactable = false;
        ShowRest();
    }

    private void ShowRest()
    {
        gaugeImage.FillAmount = coolTime > 0 ? remainTime / coolTime : 0;
        _seconds.Text = remainTime > 0 ? NumberTexts.OfSeconds(remainTime) : "";
    }

    private void _OpenPotionSettingInfo()
    {
        if (Global.UIManager.OpenUI<UIPotionSettingPopup>(false) is not { } popup) return;
        popup.OnCloseCallback = _SetPostionSettinhBtn;
        _SetPostionSettinhBtn(true);
    }

    /// <summary>Turns the sign of the choice while it is open.</summary>
    private void _SetPostionSettinhBtn(bool value_)
    {
        if (!this) return;
        potionSettingBtn.Transform.LocalRotation = Rotation.AroundAxis(Vector3.UnitZ, value_ ? 0 : 180);
    }
}
