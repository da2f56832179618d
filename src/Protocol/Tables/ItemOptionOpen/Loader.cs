namespace TBL.ItemOptionOpen;

[TableFile(typeof(OpenStoneInfo), typeof(OptionValue), typeof(RandomLineOptionGroup), typeof(OpenExpInfo))]
public sealed partial class Loader;
