namespace TBL.PveChallengeTower;

[TableFile(typeof(EntryInfo), typeof(Level), typeof(RewardGroup), typeof(RandomEntry), typeof(HandicapGroup))]
public sealed partial class Loader;
