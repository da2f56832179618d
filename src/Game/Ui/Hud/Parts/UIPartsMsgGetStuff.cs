/*
 * Shows the first consumable of a reward with its icon, grade background and coloured name, and
 * hides it after duration seconds. It starts hidden; SetPartsDropItem fills it, shows it and
 * schedules CloseMessage by name.
 */
using System.Globalization;
using Engine.Text;
using Engine.UI;
using OutGame;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>Shows what a broken part of a boss has left to the player.</summary>
public partial class UIPartsMsgGetStuff : UIHUD
{
    private const int LeftByBoss = 40030020;

    [Authored] private Image? iconImage;
    [Authored] private Image? iconBG;
    [Authored] private TextGraphic? itemNameText;

    /// <summary>Seconds to show it.</summary>
    [Authored] private float duration = 4;

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        SetActive(false);
    }

    public void SetPartsDropItem(string bossName, RewardInfo rewardInfo)
    {
        // Further items are ignored. A null or empty list, or an id that the item table lacks,
        // leaves the display as it is.
        if (rewardInfo.consumeItems is not [var first, ..] || !Item.Map_.TryGetValue(first.item_id, out var item)) return;
        ShowItem(bossName, item);
        SetActive(true);
        // Otherwise an earlier item's call would close this one too soon: at 4 seconds each, an
        // item that comes 3 seconds later would vanish after 1.
        CancelCall(nameof(CloseMessage));
        CallLater(nameof(CloseMessage), duration);
    }

    public void CloseMessage() => SetActive(false);

    private void ShowItem(string bossName, Item item)
    {
        if (iconImage) iconImage.Sprite = Global.UIManager.GetIconSprite(item.IconName, pooling: true);
        if (iconBG) iconBG.Sprite = Const.ItemGradeBGSprite.GetGradeBGSprite(item.Grade);
        if (itemNameText == null) return;
        var color = Utility.ColorToHexWithAlpha(Const.ItemGradeColor.GetGraedColor(item.Grade));
        // This name carries a colour tag of its own, so only the boss's name goes through
        // Markup.Plain.
        var name = $"<color=#{color}>{TextExtension.GetText(item.Name)}</color>";
        itemNameText.Text = TextExtension.GetMessageText(LeftByBoss, Markup.Plain(bossName), name);
    }
}
