namespace TBL.PlayerPassive;

[TableFile(typeof(Info), typeof(UIInfo))]
public sealed partial class Loader;
