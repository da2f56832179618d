/*
 * Shows one potion with its effect and the number the player has, and passes a press to the
 * caller's onChosen. SetData takes the count once, so it must be called again when the count or
 * the choice changes.
 */
using DB;
using Engine.UI;
using System.Globalization;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>One of the potions that the button can hold.</summary>
public sealed partial class PotionSlot : Component
{
    private const int RestoresHealth = 400140, RestoresPart = 400150;

    [Authored] private Image iconImage = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _potionDescText = null!;
    [Authored] private TextGraphic _potionCountText = null!;
    [Authored] private Button button = null!;
    [Authored] private SceneObject _chosen = null!;

    public void SetData(Potion potion, bool isChosen, Action onChosen)
    {
        var count = RecordHost.Player.GetItemCountByStorage(potion.ID);
        if (Item.Map_.TryGetValue(potion.ID, out var item))
        {
            iconImage.ShowSprite(Global.UIManager.GetIconSprite(item.IconName, pooling: true));
            _name.Text = TextExtension.GetText(item.Name);
        }
        // The type picks the sentence and the value fills it; a potion of another type gets no
        // description.
        _potionDescText.Text = potion.Type switch
        {
            eItemPotionType.HpRatio => TextExtension.GetText(RestoresPart, potion.Value),
            eItemPotionType.Hp => TextExtension.GetText(RestoresHealth, potion.Value),
            _ => "",
        };
        _potionCountText.Text = count.ToString("n0", CultureInfo.InvariantCulture);
        _chosen.SetActive(isChosen);
        // The mark of the choice does not depend on the count: a chosen potion that has run out
        // stays marked but cannot be pressed.
        button.Interactable = count > 0;
        button.OnClick.Set(onChosen);
    }
}
