namespace TBL.ClientOnlyTable;

[TableFile(
    typeof(UIStatCategoryOrder),
    typeof(ItemUseFunction),
    typeof(EquipItemForgeProhibition),
    typeof(GuardianGachaDirection),
    typeof(GuardianGachaRoulette),
    typeof(GuardianComposeSpareList),
    typeof(QuestObjectiveType),
    typeof(ClientOnlyMovieClipPlay),
    typeof(InventorySortType),
    typeof(EventHUD),
    typeof(CutscenePopup),
    typeof(ItemGrade),
    typeof(LocalLanguage))]
public sealed partial class Loader;
