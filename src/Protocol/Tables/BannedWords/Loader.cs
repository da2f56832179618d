namespace TBL.BannedWords;

[TableFile(typeof(regex), typeof(RegexPermit))]
public sealed partial class Loader;
