namespace TBL.PvpCrimsonBattle;

[TableFile(
    typeof(BaseValue),
    typeof(SeasonPoint),
    typeof(PointReward),
    typeof(RankReward),
    typeof(FirstRankReward),
    typeof(SeasonReward))]
public sealed partial class Loader;
