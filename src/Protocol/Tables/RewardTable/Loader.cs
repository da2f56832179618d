namespace TBL.RewardTable;

[TableFile(typeof(FixedReward))]
public sealed partial class Loader;
