/*
 * Passes picked-up equipment or consumables to the drop widget of the page over the world, then
 * hands their content groups to the game. Single items are wrapped in a list and take the same
 * path.
 */
using DB.game;

namespace Game;

public sealed partial class UIManager
{
    /// <summary>Shows what the player picked up, and tells of contents that it opens.</summary>
    public void ShowItemDropWidget(List<t_equip_item> itemList)
    {
        // Without a page or its drop widget the contents are not told either.
        if (FindChildHUD<UIItemDropWidget>(eHUDName.ItemDrop) is not { } drops) return;
        drops.SetEquipItemData(itemList, OwnSceneId);
        TellOfContents(itemList);
    }

    public void ShowItemDropWidget(t_equip_item item) => ShowItemDropWidget([item]);

    /// <inheritdoc cref="ShowItemDropWidget(List{t_equip_item})"/>
    public void ShowItemDropWidget(List<t_consume_item> itemList)
    {
        if (FindChildHUD<UIItemDropWidget>(eHUDName.ItemDrop) is not { } drops) return;
        drops.SetConsumeItemData(itemList, OwnSceneId);
        TellOfContents(itemList);
    }

    public void ShowItemDropWidget(t_consume_item item) => ShowItemDropWidget([item]);

    /// <summary>
    /// Gives -1 while there is no own player.
    /// </summary>
    private static int OwnSceneId => OwnPlayer.Current?.NetworkSceneId ?? -1;

    private static void TellOfContents(IEnumerable<t_item> items)
    {
        // Groups 3, 0, 3, 5 become 3, 5.
        var groups = items.Select(item => item.GetConentsPopupGroup()).Where(group => group > 0).Distinct().ToList();
        FindGame()?.CheckContentNotiPopup(groups);
    }
}
