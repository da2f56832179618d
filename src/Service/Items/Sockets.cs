using DB.game;
using TBL.ItemGemSocket;
using TBL.ItemTable;

namespace Service;

/// <summary>The places for gems that a new piece of equipment comes with.</summary>
internal static class Sockets
{
    /// <summary>Gives a piece as many as its row allows, each in a colour that its grade can have.</summary>
    public static void Cut(t_equip_item piece, Random random)
    {
        if (EquipItem.Map_.GetValueOrDefault(piece.item_id) is not { GemSocketCountMax: > 0 } row) return;
        var count = random.Next(row.GemSocketCountMin, Math.Min((int)row.GemSocketCountMax, piece.gem_socket_type.Length) + 1);
        for (var i = 0; i < count; i++) piece.gem_socket_type[i] = DrawColor(piece.GetGrade(), random);
    }

    public static eItemGemColorType DrawColor(short grade, Random random)
    {
        if (!GemSocketAttach.Map_.TryGetValue(grade, out var colors)) return eItemGemColorType.None;
        var drawn = random.NextSingle() * colors.AttachProb.Sum();
        var index = Array.FindIndex(colors.AttachProb, chance => (drawn -= chance) < 0);
        return colors.ColorType[Math.Clamp(index, 0, colors.ColorType.Length - 1)];
    }
}
