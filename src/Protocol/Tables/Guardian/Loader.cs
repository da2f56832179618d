namespace TBL.Guardian;

[TableFile(
    typeof(GuardianInventory),
    typeof(Guardian),
    typeof(Grade),
    typeof(BaseGrowth),
    typeof(Active),
    typeof(ActiveCoolTimeGroup),
    typeof(Passive),
    typeof(GuardianCompose),
    typeof(GradeUp),
    typeof(Change),
    typeof(GuardianRandomList))]
public sealed partial class Loader;
