using DB.game;
using Engine.UI;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>The stats of a piece of equipment alone, for screens that show the piece itself elsewhere.</summary>
public sealed partial class ItemOptionSimpleView : UIComponent
{
    private const int Sockets = 150110;

    /// <summary>The first line; the others are copies behind it.</summary>
    [Authored] private ItemDetailPopupDesc baseOptionDescObj = null!;
    [Authored] private TextGraphic? txtGemSocket;
    [Authored] private ScrollView? scrollRect;
    [Authored] private Transform tfRoot = null!;

    /// <summary>What the player reads: while it is only written anew, it stays where he has moved it.</summary>
    private (ItemUid Uid, int Id) _shown;

    public void SetData(t_equip_item equipItem)
    {
        using (var lines = Lines())
        {
            foreach (var type in Const.ItemEnchant.StatTypes)
            {
                var basic = CharUtil.GetWrittenOptionValue(equipItem, 0, type);
                var value = CharUtil.GetWrittenOptionValue(equipItem, equipItem.enchant_level, type);
                if (basic == 0 && value == 0) continue;
                var line = lines.Next();
                line.SetItemDesc(type, value, false);
                line.SetAddValue(type, value - basic);
            }
        }
        if (scrollRect && _shown != (equipItem.item_uid, equipItem.item_id)) scrollRect.VerticalPosition = 1;
        _shown = (equipItem.item_uid, equipItem.item_id);
    }

    /// <summary>A piece that nobody has yet.</summary>
    public void SetData(EquipItem tblEquipItem, int enchantLevel) =>
        SetData(new t_equip_item { item_id = tblEquipItem.ID, enchant_level = (short)enchantLevel });

    public void Clear() => Lines().Dispose();

    public void SetGemSocketCount(int count)
    {
        txtGemSocket.SetText(Sockets, count);
        txtGemSocket.Show(count > 0);
    }

    private PooledRows<ItemDetailPopupDesc> Lines() => new(tfRoot, baseOptionDescObj, baseOptionDescObj.Transform.SiblingIndex);
}
