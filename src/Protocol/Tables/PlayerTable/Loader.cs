namespace TBL.PlayerTable;

[TableFile(
    typeof(Character),
    typeof(EvadeInfo),
    typeof(AttackInfo),
    typeof(EquipInfo),
    typeof(Customizing),
    typeof(CustomizingColor),
    typeof(CustomizingScale),
    typeof(InventoryExpand))]
public sealed partial class Loader;
