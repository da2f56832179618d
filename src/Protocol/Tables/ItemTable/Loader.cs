namespace TBL.ItemTable;

[TableFile(
    typeof(ItemGroup),
    typeof(Item),
    typeof(ContentsUseLink),
    typeof(EquipItem),
    typeof(Costume),
    typeof(PackageItem),
    typeof(Potion),
    typeof(ItemOpenStone),
    typeof(RandomNormalBox),
    typeof(RandomGuardianBox),
    typeof(EnchantProbUpItem),
    typeof(SetItem),
    typeof(MakePaper),
    typeof(VIPPoint),
    typeof(ItemCriticalEffectArousing))]
public sealed partial class Loader;
