/*
 * Finds the texts, icons and amounts that the tower's widgets share; the monsters on the floors of
 * Velmarch are shown through it too. The Show that takes a reward picks its first cost and first
 * item and hands each to the other Show, which decides whether icon and number are seen at all.
 * Nothing is kept between calls.
 */
using Engine.UI;
using MultiGame;
using TBL.ItemTable;
using TBL.RewardTable;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>What several parts of the tower's screens write alike.</summary>
internal static class TowerTexts
{
    internal const int Floor = 42000040;

    private const int NoSkills = 924000101, OneSkillLess = 924000102, Slow = 924000103, Reversed = 924000104, NoStrokes = 924000105;

    /// <summary>
    /// The index is the area, so the order matters: area 0 takes the first text, while area 3 and
    /// above get the floor number instead.
    /// </summary>
    private static readonly int[] s_rooms = [42000280, 42000300, 42000320];

    /// <summary>The first rooms have names, the others numbers.</summary>
    public static string RoomOf(int area, int floor) => area >= 0 && area < s_rooms.Length ? TextExtension.GetText(s_rooms[area]) : TextExtension.GetText(Floor, floor);

    /// <summary>What a handicap means for who plays.</summary>
    public static string Describe(PVEChallengeTowerHandicap handicap) => handicap.HandicapType switch
    {
        eHandicapType.AllSkillDisable => TextExtension.GetText(NoSkills),
        eHandicapType.SkillSlotDisable => TextExtension.GetText(OneSkillLess, (int)handicap.HandicapArgument + 1),
        eHandicapType.SlowDown => TextExtension.GetText(Slow),
        eHandicapType.DirectionOpposite => TextExtension.GetText(Reversed),
        eHandicapType.NormalAttackDisable => TextExtension.GetText(NoStrokes),
        _ => "",
    };

    public static void ShowMonster(Image icon, TextGraphic? name, int id)
    {
        var row = MonsterRow.Map_.GetValueOrDefault(id);
        icon.ShowSprite(row is null ? null : Global.UIManager.GetIconSprite($"{row.DisplayIconSprite_path}_Big", true));
        // TowerFloorRow passes no name, so SetText has to accept a null target.
        name.SetText(row?.Name ?? 0);
    }

    /// <summary>Experience or money, and a thing, as many times as the level pays.</summary>
    public static void Show(Image costIcon, TextGraphic costValue, Image itemIcon, TextGraphic itemValue, FixedReward? reward, int times)
    {
        // A missing reward ends as no type and amounts of 0, which hides both pairs below.
        var (type, cost) = (reward?.CostType.FirstOrDefault() ?? eCostType.None, reward?.CostValue.FirstOrDefault() ?? 0);
        // Experience takes the place of money when the reward has both. 500 experience paid 3
        // times shows as 1500.
        if (reward?.EXP > 0) Show(costIcon, costValue, Global.UIManager.GetNonCostIconSprite(eNonCostValueType.Exp), reward.EXP * times);
        else Show(costIcon, costValue, type == eCostType.None ? null : Global.UIManager.GetCostIconSprite(type), (long)cost * times);
        var item = Item.Map_.GetValueOrDefault(reward?.ItemID.FirstOrDefault() ?? 0);
        // The cast stands before the product so that it is reckoned in long; 2,000,000,000 times 2
        // would not fit an int.
        Show(itemIcon, itemValue, Global.UIManager.GetIconSprite(item?.IconName, true), (long)(reward?.Quantity.FirstOrDefault() ?? 0) * times);
    }

    public static void Show(Image icon, TextGraphic value, Sprite? sprite, long amount)
    {
        // Icon and number appear or vanish together, so neither a bare icon nor a zero is left
        // standing.
        var isShown = sprite != null && amount > 0;
        icon.Show(isShown);
        value.Show(isShown);
        if (!isShown) return;
        icon.ShowSprite(sprite);
        value.Text = amount.ToString("N0");
    }
}
