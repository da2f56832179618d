using DB;
using Engine.UI;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>One quick place for a buff potion: empty, ready, at work, or resting.</summary>
public sealed partial class UIBuffPotionQuickSlot : UIComponent
{
    [Authored] private Button _button = null!;

    /// <summary>Drinks by itself while it is on.</summary>
    [Authored] private Toggle toggleAuto = null!;
    [Authored] private Image imageBuffIcon = null!;
    [Authored] private TextGraphic textCount = null!;

    /// <summary>An empty place.</summary>
    [Authored] private SceneObject objAddPreset = null!;

    /// <summary>A press empties the place.</summary>
    [Authored] private SceneObject objDisuse = null!;

    /// <summary>Takes the chosen potion, or waits for one.</summary>
    [Authored] private SceneObject objTarget = null!;

    /// <summary>Lies over a place that cannot be used, and shrinks with the rest.</summary>
    [Authored] private Image objBlock = null!;
    [Authored] private TextGraphic textCoolTime = null!;

    private int _index;
    private CoolBuffItemData? _record;

    /// <summary>None in an empty place.</summary>
    public BuffItemData? Held => Content?.BuffItem;

    private UseBuffItemData? Content => QuickBuffPotionManager.UseBuffItemDataArray.ElementAtOrDefault(_index);

    public void Init(int index, Action<int> onPress)
    {
        _index = index;
        _button.OnClick.Set(() => onPress(index));
        toggleAuto.OnValueChanged.Set(OnAuto);
    }

    public void Refresh()
    {
        var (isEdited, content) = (QuickBuffPotionManager.IsEditMode, Content);
        _record = QuickBuffPotionManager.CoolTimeBuffItemList.FirstOrDefault(record => record.coolSlotIndex == _index);
        var item = _record is null ? content?.BuffItem.itemData : Item.Map_.GetValueOrDefault(_record.coolItemId);
        imageBuffIcon.ShowSprite(item is null ? null : Global.UIManager.GetIconSprite(item.IconName, pooling: true));
        ShowCount();
        toggleAuto.Owner.SetActive(content is not null);
        toggleAuto.SetSilently(content is { IsAuto: true });
        objAddPreset.SetActive(item is null);
        objDisuse.SetActive(isEdited && content is not null && _record is null);
        objTarget.SetActive(isEdited && QuickBuffPotionManager.ChosenPlace == _index);
        objBlock.Show(_record is not null);
        ShowRest();
    }

    /// <summary>What is found or bought meanwhile counts at once.</summary>
    public void ShowCount()
    {
        if (Held is { } held) textCount.Text = NumberTexts.Of(RecordHost.Player.GetItemCountByStorage(held.itemData.ID));
        else textCount.Text = _record is null ? "" : NumberTexts.Of(0);
    }

    /// <summary>Shows whether the chosen potion can go here.</summary>
    public void Indicate(bool isPossible)
    {
        if (_record is not null) return;
        objDisuse.SetActive(false);
        objTarget.SetActive(isPossible);
        objBlock.Show(!isPossible);
    }

    protected override void OnFrame()
    {
        if (_record is not null) ShowRest();
    }

    /// <summary>While the potion works, the whole place is covered; its time stands with the buffs.</summary>
    private void ShowRest()
    {
        var left = _record is { coolTimeState: CoolBuffItemData.State._BUFF_TIME_OFF } ? (float)(_record.coolEndCoolTime - NetworkDevice.Now).TotalSeconds : 0;
        var whole = left > 0 ? (float)QuickBuffPotionManager.RestOf(_record!.coolItemBuffGroupId).TotalSeconds : 0;
        objBlock.FillAmount = whole > 0 ? Math.Clamp(left / whole, 0, 1) : 1;
        textCoolTime.Text = left > 0 ? NumberTexts.OfSeconds(left) : "";
    }

    private void OnAuto(bool isOn) => QuickBuffPotionManager.OnAutoMode(_index, isOn);
}
