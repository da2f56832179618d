namespace TBL.ClientOnlyTable;

/// <summary>Where equipment of a slot may not be forged.</summary>
[Sheet]
public sealed partial class EquipItemForgeProhibition
{
    [Key] public readonly eWearingEquipmentType ItemUseType;
    [Length(8)] public readonly eWorldType[] ProhibitedWorldType;
    public readonly int ProhibitionMessagePopupID;
}
