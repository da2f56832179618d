namespace TBL.ClientOnlyTable;

/// <summary>Where equipment of a slot may not be forged.</summary>
[Sheet]
public sealed partial class EquipItemForgeProhibition
{
    /// <summary>The equipment slot (the column's name notwithstanding).</summary>
    [Key] public readonly eWearingEquipmentType ItemUseType;
    /// <summary>World types in which forging items of the slot is refused.</summary>
    [Length(8)] public readonly eWorldType[] ProhibitedWorldType;
    /// <summary>Message-popup id shown on refusal.</summary>
    public readonly int ProhibitionMessagePopupID;
}
