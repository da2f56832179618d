using DB;
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Says in one sentence whether a piece of equipment is better than what the player wears in its place.</summary>
public sealed partial class ItemDetailVerdict : UIComponent
{
    private const int Better = 911000001, Worse = 911000002, Equal = 911000003, NothingWorn = 911000004, BetterOnceEnchanted = 911000108, BetterLater = 911000109;

    [Authored] private TextGraphic _text = null!;
    [Authored] private SceneObject _better = null!;
    [Authored] private SceneObject _worse = null!;

    /// <summary>Says nothing of what the player cannot wear.</summary>
    public void SetData(t_equip_item piece, t_equip_item? worn)
    {
        var isForPlayer = piece.tbl_equip is { } row && (row.EquipClassType == eCharacterClassType.None || row.EquipClassType == RecordHost.Player.class_type);
        Owner.SetActive(isForPlayer);
        if (!isForPlayer) return;
        var gain = (int)Utility.CalculateBattlePower(piece) - (worn is null ? 0 : (int)Utility.CalculateBattlePower(worn));
        _text.SetText(worn is null ? NothingWorn : gain > 0 ? Better : gain < 0 ? Worse : Equal, Math.Abs(gain));
        _text.Color = gain > 0 ? Palette.Good : gain < 0 ? Palette.Danger : Palette.Quiet;
        if (worn is not null && gain > 0 && RecordHost.Player.character.level < piece.tbl_equip!.RequireLv)
        {
            _text.SetText(BetterLater, piece.tbl_equip.RequireLv, gain);
            _text.Color = Palette.Quiet;
        }
        else if (gain < 0 && worn?.enchant_level > piece.enchant_level && GainAt(worn.enchant_level, piece, worn) is > 0 and var later)
        {
            _text.SetText(BetterOnceEnchanted, worn.enchant_level, later);
            _text.Color = Palette.Quiet;
        }
        _better.Show(gain > 0);
        _worse.Show(gain < 0);
    }

    /// <summary>Nobody should sell a better sword because the old one has been under the hammer and has its gems. Those go into the new one, too.</summary>
    private static int GainAt(short enchant, t_equip_item piece, t_equip_item worn) => PowerAt(enchant, piece) - PowerAt(enchant, worn);

    private static int PowerAt(short enchant, t_equip_item item) => (int)Utility.CalculateBattlePower(new t_equip_item { item_id = item.item_id, enchant_level = enchant });
}
