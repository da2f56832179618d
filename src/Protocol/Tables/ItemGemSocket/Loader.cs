namespace TBL.ItemGemSocket;

[TableFile(typeof(GemSocketAttach), typeof(GemInfo), typeof(ColorTypeInfo))]
public sealed partial class Loader;
