/*
 * Turns gem ids into label texts. The overload for a whole piece walks its sockets and calls the
 * one for a single gem, which takes name and grade from Item and the stats from GemInfo. Describe
 * builds the lines that are joined into the option text.
 */
using DB.game;
using Engine.UI;
using TBL.EnumStat;
using TBL.ItemGemSocket;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>Writes what gems are and give.</summary>
public static class GemUtility
{
    private const int ItemLevel = 150093;

    /// <summary>Writes the gem of each socket, and hides the places of the others.</summary>
    public static void SetGemOptionText(
        t_equip_item? equipItem, IReadOnlyList<SceneObject?> objSocketRoots, IReadOnlyList<TextGraphic?> txtNames, IReadOnlyList<TextGraphic?> txtOptions)
    {
        if (equipItem is null)
        {
            objSocketRoots.Show(false);
            return;
        }
        for (var i = 0; i < equipItem.gem_socket_item_id.Length; i++)
        {
            // The three lists may be shorter than the socket array or have gaps: a socket that
            // lacks a root or a label is skipped.
            if (objSocketRoots.ElementAtOrDefault(i) is not { } root || txtNames.ElementAtOrDefault(i) is not { } name
                || txtOptions.ElementAtOrDefault(i) is not { } options) continue;
            var gem = equipItem.gem_socket_item_id[i];
            if (gem > 0) SetGemOptionText(gem, name, options);
            root.Show(gem > 0);
        }
    }

    /// <summary>The name in the colour of its grade, and one line for each stat.</summary>
    public static void SetGemOptionText(int gemItemId, TextGraphic? txtName, TextGraphic? txtOption)
    {
        // The two tables are looked up separately, so a label keeps its former text when its own
        // row is missing.
        if (Item.Map_.TryGetValue(gemItemId, out var item))
        {
            txtName.SetText(TextExtension.GetText(item.Name));
            txtName.SetColor(Const.ItemGradeColor.GetGraedColor(item.Grade));
        }
        if (GemInfo.Map_.TryGetValue(gemItemId, out var gem)) txtOption.SetText(string.Join('\n', Describe(gem, item)));
    }

    private static IEnumerable<string> Describe(GemInfo gem, Item? item)
    {
        if (item is { ItemLevel: > 0 and var level }) yield return TextExtension.GetText(ItemLevel, level);
        // Zip stops at the shorter list, and types that are 0 or unknown give no line: three types
        // of which one is 0 give at most two lines.
        foreach (var (type, value) in gem.StatType.Zip(gem.StatValue))
            if (type != 0 && Info.Map_.TryGetValue(type, out var stat)) yield return $"{stat.GetStatName()} {stat.GetStatValue(value)}";
    }
}
