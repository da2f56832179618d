using System.Globalization;
using Engine.Tweens;
using Engine.UI;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>
/// Shows one thing that was picked up, for a while. What is better than the worn piece tells by how much, and a press wears it at once.
/// </summary>
public sealed partial class QuickChangeItem : UIComponent
{
    [Authored] private Image gradeBGImgae = null!;
    [Authored] private Image iconImage = null!;
    [Authored] private TextGraphic itemNameText = null!;
    [Authored] private TextGraphic itemCoutText = null!;
    [Authored] private CanvasGroup canvasGroup = null!;

    /// <summary>Fades the card out.</summary>
    [Authored] private TweenAlpha twAlpha = null!;

    /// <summary>Missing where nothing is offered.</summary>
    [Authored] private Button? quickChangeBtn;
    [Authored] private TextGraphic? battlePowerText;

    /// <summary>Does the same as the button.</summary>
    [Authored] private Key _key;

    private DropItem? _dropItem;
    private Action<QuickChangeItem, ItemUid>? _onDestroyCallback;
    private double exprieTime;
    private bool _isWearing;

    /// <summary>Who presses while it fades for want of an answer has answered. What was withdrawn is past.</summary>
    internal bool IsOffered => !desolve || Clock.UnscaledTime > exprieTime;

    /// <summary>The card is ending.</summary>
    public bool desolve { get; private set; }

    /// <param name="destoryTime">Seconds until it fades by itself, whatever the game's time does.</param>
    /// <param name="highValue">The gain in battle power; 0 shows none.</param>
    /// <param name="destroyCallback">Called when the card has ended, however that came.</param>
    public void SetData(DropItem dropItem, float destoryTime, int highValue, Action<QuickChangeItem, ItemUid>? destroyCallback)
    {
        Enabled = true;
        desolve = _isWearing = false;
        (_dropItem, _onDestroyCallback) = (dropItem, destroyCallback);
        exprieTime = Clock.UnscaledTime + destoryTime;
        StopFading();
        canvasGroup.Alpha = 1;
        if (Item.Map_.TryGetValue(dropItem.itemID, out var item)) ShowItem(Goods.Of(item));
        ShowNumber(itemCoutText, dropItem.count > 1 ? dropItem.count : 0);
        if (battlePowerText) ShowNumber(battlePowerText, highValue);
    }

    public void OnChageParts()
    {
        if (_dropItem is not null && IsOffered && !_isWearing) RequestEquipItem().LeaveRunning();
    }

    /// <summary>Wears the item. If that fails, the card stays for as long as it would have.</summary>
    public async Task RequestEquipItem()
    {
        if (_dropItem is not { itemUID: var uid }) return;
        _isWearing = true;
        var before = ItemMananger.GetEquipOptionValue();
        var isWorn = await ItemMananger.RequestEquipItem(uid, true);
        _isWearing = false;
        if (!isWorn) return;
        Global.UIManager.GetUI<UIInventoryCharPage>()?.ChangeStat(before);
        (Global.UIManager.GetUI(nameof(UIInventoryEquipPage)) as UIInventoryEquipPage)?.ChangeStat(before);
    }

    /// <summary>Fades the card out and ends it.</summary>
    public void Disappear()
    {
        if (desolve) return;
        desolve = true;
        twAlpha.Rewind();
        twAlpha.Finished.Set(DestroyObject);
        twAlpha.Play();
    }

    /// <summary>Ends the card at once.</summary>
    public void DestroyObject()
    {
        if (_dropItem is not { } item) return;
        StopFading();
        desolve = true;
        Enabled = false;
        _dropItem = null;
        _onDestroyCallback?.Invoke(this, item.itemUID);
    }

    protected override void OnCreated()
    {
        if (quickChangeBtn) quickChangeBtn.OnClick.Set(OnChageParts);
    }

    protected override void OnFrame()
    {
        if (_dropItem is null) return;
        if (_key != Key.None && Input.WentDown(_key) && Global.UIManager.IsWorldInFront) OnChageParts();
        if (!desolve && Clock.UnscaledTime > exprieTime) Disappear();
    }

    private static void ShowNumber(TextGraphic text, int number)
    {
        text.Text = number.ToString("n0", CultureInfo.InvariantCulture);
        text.Show(number != 0);
    }

    private void ShowItem(Goods item)
    {
        item.Paint(iconImage, gradeBGImgae);
        itemNameText.Text = item.Name;
        itemNameText.Color = item.Color;
    }

    private void StopFading()
    {
        twAlpha.Finished.RemoveAll();
        twAlpha.Enabled = false;
    }
}
