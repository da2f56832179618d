/*
 * Shows one socket of a piece: its colour, its gem and the stats that the gem gives. SetData hides
 * the line for a colour of None and otherwise ends in ShowGem or EmptySocket. Colours and gem ids
 * are parallel arrays, read at the same socket index.
 */
using DB.game;
using Engine.UI;
using TBL.EnumStat;
using TBL.ItemGemSocket;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>A socket, and what its gem gives.</summary>
public sealed partial class ItemDetailGemOptionDesc : UIComponent
{
    private const int EmptyOfColor = 60061020, Empty = 110267;

    [Authored] private UIItemGemSlot _gemSlot = null!;
    [Authored] private SceneObject[] _objGemOptions = [];
    [Authored] private TextGraphic? _txtSocketName;
    [Authored] private TextGraphic[] _txtOptionNames = [];
    [Authored] private TextGraphic[] _txtOptionValues = [];

    /// <summary>Hides itself where the piece has no socket.</summary>
    public void SetData(t_equip_item item, int socketIndex)
    {
        // An index past the end gives the default value rather than an exception.
        var color = item.gem_socket_type.ElementAtOrDefault(socketIndex);
        Owner.SetActive(color != eItemGemColorType.None);
        if (color == eItemGemColorType.None) return;
        var gemId = item.gem_socket_item_id.ElementAtOrDefault(socketIndex);
        _gemSlot.SetItemSloatData(color, gemId);
        // ShowGem only ever shows lines, so those of the previous gem must be hidden first.
        _objGemOptions.Show(false);
        // A gem id that the table does not know is shown as an empty socket.
        if (gemId > 0 && GemInfo.Map_.TryGetValue(gemId, out var gem)) ShowGem(gem);
        else EmptySocket(color);
    }

    private void ShowGem(GemInfo gem)
    {
        if (Item.Map_.TryGetValue(gem.ID, out var item)) _txtSocketName.SetText(TextExtension.GetText(item.Name));
        _txtSocketName.SetColor(Palette.Soft);
        for (var i = 0; i < gem.StatType.Length; i++)
        {
            if (!Info.Map_.TryGetValue(gem.StatType[i], out var stat)) continue;
            _txtOptionNames.ElementAtOrDefault(i).SetText(stat.GetStatName());
            _txtOptionValues.ElementAtOrDefault(i).SetText(stat.GetStatValue(gem.StatValue[i]));
            _objGemOptions.ElementAtOrDefault(i).Show(true);
        }
    }

    private void EmptySocket(eItemGemColorType colorType)
    {
        _txtSocketName.SetText(ColorTypeInfo.Map_.TryGetValue(colorType, out var color)
            ? TextExtension.GetText(EmptyOfColor, TextExtension.GetText(color.SocketName))
            : TextExtension.GetText(Empty));
        _txtSocketName.SetColor(Palette.Quiet);
    }
}
