namespace TBL.Costume;

[TableFile(
    typeof(StyleLevelInfo),
    typeof(CostumeGatchaBasicInfo),
    typeof(CostumeGatcha),
    typeof(CostumeGatchaRandom),
    typeof(CostumeMake))]
public sealed partial class Loader;
