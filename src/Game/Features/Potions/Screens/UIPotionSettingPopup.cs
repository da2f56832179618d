using Engine.UI;
using TBL.ItemTable;
using TBL.PotionTable;
using UIExtension;

namespace Game;

/// <summary>Here the player chooses what the potion button drinks, and from what health on by itself. It is kept when he closes the window.</summary>
public sealed partial class UIPotionSettingPopup : UIPopup
{
    private const int Below = 400080, Never = 400160;

    [Authored] private Transform toggleGroup = null!;
    [Authored] private PotionSlot _slot = null!;
    [Authored] private Button _prevConditionBtn = null!;
    [Authored] private Button _nextConditionBtn = null!;
    [Authored] private TextGraphic _conditionText = null!;

    private int _potion;
    private int _condition;

    /// <summary>What was chosen when the window opened. Whoever finds his first potion meanwhile gets another choice, which stays.</summary>
    private (int Potion, int Condition) _before;

    /// <summary>Called with false when the window closes.</summary>
    public Action<bool>? OnCloseCallback { get; set; }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _prevConditionBtn.OnClick.Set(() => Step(-1));
        _nextConditionBtn.OnClick.Set(() => Step(1));
        _potion = PotionSetting.Potion;
        _condition = Math.Clamp(PotionSetting.Condition, 0, Math.Max(0, QuickPotionAutoUse.Array_.Length - 1));
        _before = (_potion, _condition);
        ShowPotions();
        Step(0);
    }

    /// <summary>Keeps what was changed, and closes. What else closes the window may come in the middle of a choice.</summary>
    public void OnEvent_BackButton()
    {
        CheckChangeValue();
        OnClose(true);
    }

    public override void OnClose(bool RightNow)
    {
        OnCloseCallback?.Invoke(false);
        base.OnClose(RightNow);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
    }

    protected override void OnCloseComplete()
    {
        Global.EventTriggerManager.Hear(false, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
        base.OnCloseComplete();
    }

    /// <summary>One drinks and finds potions meanwhile.</summary>
    private void OnUpdateGoods(object[] args) => ShowPotions();

    private void CheckChangeValue()
    {
        if ((_potion, _condition) == _before) return;
        (PotionSetting.Potion, PotionSetting.Condition) = (_potion, _condition);
        Preferences.Flush();
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.ChangeEnvironmentOption);
    }

    /// <summary>The button holds only some kinds of potion; others are not offered.</summary>
    private void ShowPotions()
    {
        using var rows = new PooledRows<PotionSlot>(toggleGroup, _slot);
        foreach (var (place, quick) in QuickPotion.Array_.Index())
            if (Potion.Map_.TryGetValue(quick.ItemID, out var potion)) rows.Next().SetData(potion, place == _potion, () => OnPotionChange(place));
    }

    private void OnPotionChange(int place)
    {
        _potion = place;
        ShowPotions();
    }

    private void Step(int way)
    {
        _condition += way;
        var percent = QuickPotionAutoUse.Array_.ElementAtOrDefault(_condition)?.AutomaticUse ?? 0;
        _conditionText.Text = percent > 0 ? TextExtension.GetText(Below, percent) : TextExtension.GetText(Never);
        _prevConditionBtn.Interactable = _condition > 0;
        _nextConditionBtn.Interactable = _condition + 1 < QuickPotionAutoUse.Array_.Length;
    }
}
