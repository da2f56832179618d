namespace TBL.Title;

[TableFile(typeof(TitleTable))]
public sealed partial class Loader;
