namespace TBL.DevClientOnlyTable;

[TableFile(typeof(CharacterItemPreset))]
public sealed partial class Loader;
