using DB.game;
using Game;

namespace UIExtension;

public static class GemExtension
{
    /// <summary>Shows the sockets of a piece of equipment with their gems, and hides the slots that it has no socket for.</summary>
    public static void SetGemData(this IReadOnlyList<UIItemGemSlot?>? instace, t_equip_item equipItem)
    {
        if (instace is null) return;
        for (var i = 0; i < instace.Count; i++)
        {
            if (instace[i].Live() is not { } slot) continue;
            var color = i < equipItem.gem_socket_type.Length ? equipItem.gem_socket_type[i] : eItemGemColorType.None;
            slot.Owner.SetActive(color != eItemGemColorType.None);
            if (color != eItemGemColorType.None) slot.SetItemSloatData(color, equipItem.gem_socket_item_id[i]);
        }
    }
}
