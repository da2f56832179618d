namespace TBL.PathInfoTable;

[TableFile(
    typeof(CharacterPath),
    typeof(AreaPath),
    typeof(ObjectPath),
    typeof(CutScenePath),
    typeof(BehaviorTreePath),
    typeof(FootstepPath))]
public sealed partial class Loader;
