namespace TBL.PvpHonorBattle;

[TableFile(
    typeof(BaseValue),
    typeof(Schedule),
    typeof(BattleScheduleAlarm),
    typeof(BattleTimeAlarm),
    typeof(BattleScore),
    typeof(OutPenalty),
    typeof(PointReward),
    typeof(FirstRankReward),
    typeof(SeasonReward))]
public sealed partial class Loader;
