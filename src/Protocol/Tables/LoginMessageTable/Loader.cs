namespace TBL.LoginMessageTable;

[TableFile(typeof(LoginMessage), typeof(UpdatePageMovieClip))]
public sealed partial class Loader;
