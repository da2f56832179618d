namespace TBL.GuildTable;

[TableFile(
    typeof(GuildZone),
    typeof(BasicInfo),
    typeof(GuildGrade),
    typeof(AgitGrade),
    typeof(EliteInfo),
    typeof(EliteLevel),
    typeof(EmblemPattern),
    typeof(PatternColor),
    typeof(GuildActivities),
    typeof(GuildActivitiesToolTip),
    typeof(MineInfo),
    typeof(MineWarInfo),
    typeof(DepositInfo))]
public sealed partial class Loader;
