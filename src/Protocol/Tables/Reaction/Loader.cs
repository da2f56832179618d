namespace TBL.Reaction;

[TableFile(typeof(ReactionGroup))]
public sealed partial class Loader;
