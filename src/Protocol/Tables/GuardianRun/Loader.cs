namespace TBL.GuardianRun;

[TableFile(typeof(BaseValue), typeof(GuardianRunSequence), typeof(GuardianRunSet), typeof(GuardianTrackInfo))]
public sealed partial class Loader;
