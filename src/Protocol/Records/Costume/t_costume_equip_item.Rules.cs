/*
 * Answers which slot and class a costume fits from the table row for its item_id; without a row,
 * both answers are None.
 */
using TBL.ItemTable;

namespace DB.game;

public partial class t_costume_equip_item
{
    private Costume? _tblCostume;

    private Costume? tblCostume => Costume.Find(item_id, ref _tblCostume);

    public virtual eWearingCostumeType GetEquipSlot() => tblCostume?.EquipSlot ?? eWearingCostumeType.None;
    public virtual eCharacterClassType GetEquipCharacter() => tblCostume?.EquipClassType ?? eCharacterClassType.None;
}
