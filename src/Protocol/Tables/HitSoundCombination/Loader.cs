namespace TBL.HitSoundCombination;

[TableFile(typeof(Cost))]
public sealed partial class Loader;
