namespace TBL.EnumCrowdControl;

[TableFile(typeof(Info))]
public sealed partial class Loader;
