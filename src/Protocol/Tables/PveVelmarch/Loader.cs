namespace TBL.PveVelmarch;

[TableFile(typeof(BaseValue), typeof(Floor), typeof(Revive))]
public sealed partial class Loader;
