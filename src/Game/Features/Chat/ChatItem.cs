using System.Globalization;
using DB.game;
using TBL.ItemGemSocket;
using TBL.ItemOptionOpen;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>
/// An item in a line of chat. Only numbers travel: 1010102, or for a piece of equipment 1010102.7.12_15_0.1_0.340004_0 with its enchant, options,
/// sockets and gems. Whoever reads them makes the words, and believes no number that the tables do not know.
/// </summary>
internal static class ChatItem
{
    private const int Options = 3, Sockets = 2;

    /// <summary>Between an item's panel and the edge.</summary>
    private const float Margin = 12;

    public static string Write(t_item item) => item is t_equip_item piece
        ? string.Create(CultureInfo.InvariantCulture, $"{piece.item_id.Value}.{piece.enchant_level}.{Join(piece.option_open_value_id)}.{Join(Array.ConvertAll(piece.gem_socket_type, static color => (int)color))}.{Join(piece.gem_socket_item_id)}")
        : item.item_id.Value.ToString(CultureInfo.InvariantCulture);

    /// <summary>None for what is no item.</summary>
    public static t_item? Read(string text)
    {
        var parts = Array.ConvertAll(text.Split('.'), Split);
        if (parts is not [[var id], ..] || !Item.Map_.ContainsKey(id)) return null;
        if (parts.Length == 1) return new t_local_item(id);
        if (parts is not [_, [var enchant], { Length: Options } options, { Length: Sockets } sockets, { Length: Sockets } gems]) return null;
        var piece = new t_equip_item
        {
            item_id = id,
            option_open_value_id = options,
            gem_socket_type = Array.ConvertAll(sockets, static color => (eItemGemColorType)color),
            gem_socket_item_id = gems,
        };
        var isPossible = piece.tbl_equip != null && enchant >= 0 && enchant <= (piece.tblItemEnchantGroup?.MaxEnchantLevel ?? 0)
            && Array.TrueForAll(options, static option => option == 0 || OptionValue.Map_.ContainsKey(option))
            && Array.TrueForAll(piece.gem_socket_type, Enum.IsDefined)
            && Array.TrueForAll(gems, static gem => gem == 0 || GemInfo.Map_.ContainsKey(gem));
        if (!isPossible) return null;
        piece.enchant_level = (short)enchant;
        return piece;
    }

    /// <summary>In brackets, with its enchant.</summary>
    public static string NameOf(t_item item)
    {
        var name = TextExtension.GetText(item.GetName());
        return item is t_equip_item { enchant_level: > 0 and var enchant } ? $"[{name} +{enchant}]" : $"[{name}]";
    }

    /// <summary>Tells all of the item beside the chat.</summary>
    public static void Open(string text)
    {
        if (Read(text) is not { } item || Global.UIManager.GetOrOpenWidget<UIItemDetailWidget>() is not { } details) return;
        if (item is t_equip_item piece) details.OpenDetailInfo(piece, false, piece.GetEquipSlot(), false, null, UIItemDetailWidget.ItemAnchor.Left, false);
        else details.OpenDetailInfo(item.item_id, false, null, null, UIItemDetailWidget.ItemAnchor.Left);
        // The chat stands at the left.
        details.SetTooltipPosition(Global.UIManager.GetUI<UIChattingWidget>().Live()?.Transform.Position ?? default, Margin);
    }

    private static string Join(int[] numbers) => string.Join('_', numbers);

    /// <summary>None of them when one is no number.</summary>
    private static int[] Split(string text)
    {
        var numbers = new List<int>();
        foreach (var part in text.Split('_'))
        {
            if (!int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out var number)) return [];
            numbers.Add(number);
        }
        return [.. numbers];
    }
}
