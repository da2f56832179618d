namespace TBL.ClientOnlyTable;

/// <summary>Where equipment of a slot may not be forged.</summary>
[Sheet]
public sealed partial class EquipItemForgeProhibition
{
    [Key] public readonly eWearingEquipmentType ItemUseType; // the equipment slot (the column's name notwithstanding)
    [Length(8)] public readonly eWorldType[] ProhibitedWorldType; // world types in which forging items of the slot is refused
    public readonly int ProhibitionMessagePopupID; // message-popup id shown on refusal
}
