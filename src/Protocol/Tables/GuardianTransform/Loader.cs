namespace TBL.GuardianTransform;

[TableFile(typeof(GuardianTransform))]
public sealed partial class Loader;
