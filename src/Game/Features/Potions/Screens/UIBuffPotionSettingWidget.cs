using Engine.UI;

namespace Game;

/// <summary>The button that opens the row of quick places for buff potions, and the row. Worlds that forbid potions have neither.</summary>
public partial class UIBuffPotionSettingWidget : UIHUD
{
    [Authored] private Button _button = null!;

    /// <summary>Some place drinks by itself.</summary>
    [Authored] private SceneObject auto_effect = null!;
    [Authored] private UIBuffPotionQuickSlotGroup quickSlotGroup = null!;

    /// <summary>The key of the first place; those of the others follow. They work while the row is closed, too.</summary>
    [Authored] private Key _firstKey;

    private static bool IsAllowedHere => Global.GameManager.IngameSetting.TblGameMode is { UsablePotion: true };

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        if (!IsAllowedHere)
        {
            SetActive(false);
            return;
        }
        _button.OnClick.Set(() =>
        {
            Host.Current.Pointer.SettleClick();
            Open(!quickSlotGroup.IsOpen);
        });
        QuickBuffPotionManager.OnRefreshBuffItem += ShowAuto;
        QuickBuffPotionManager.Init();
        quickSlotGroup.Show(QuickBuffPotionManager.IsQuickOpen);
    }

    public override void FinalizeHUD()
    {
        base.FinalizeHUD();
        QuickBuffPotionManager.OnRefreshBuffItem -= ShowAuto;
        Global.EventTriggerManager?.DetachListener(QuickBuffPotionManager.OnUpdateAutoBuffItem, QXEventTriggerType.UpdateBuffIcon);
        QuickBuffPotionManager.UnInit();
    }

    public override void OnUpdate(float deltaTime)
    {
        if (_firstKey == Key.None || !Global.UIManager.IsWorldInFront) return;
        for (var i = 0; i < QuickBuffPotionManager.UseBuffItemDataArray.Count; i++)
            if (Input.WentDown(_firstKey + i)) Drink(i);
    }

    public override void OnLateUpdate(float deltaTime) => QuickBuffPotionManager.RefreshUseCoolTime(SetLinkBuff);

    public void SetAppear(bool isAppear) => SetActive(isAppear && IsAllowedHere);

    /// <summary>From now on the character's buffs are watched.</summary>
    private static void SetLinkBuff()
    {
        Global.EventTriggerManager.AddListener(QuickBuffPotionManager.OnUpdateAutoBuffItem, QXEventTriggerType.UpdateBuffIcon);
        if (OwnPlayer.Current is { } player) QuickBuffPotionManager.OnUpdateAutoBuffItem(player);
    }

    private void Drink(int place)
    {
        if (QuickBuffPotionManager.UseBuffItemDataArray[place] is null) Open(true);
        quickSlotGroup.Drink(place);
    }

    private void Open(bool isOpen)
    {
        quickSlotGroup.Show(isOpen);
        QuickBuffPotionManager.IsQuickOpen = isOpen;
    }

    private void ShowAuto() => auto_effect.SetActive(QuickBuffPotionManager.IsAutoMode());
}
