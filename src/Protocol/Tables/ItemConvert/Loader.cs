namespace TBL.ItemConvert;

[TableFile(
    typeof(ConvertInfo),
    typeof(ConvertInfoField),
    typeof(ConvertInfoField2),
    typeof(ConvertInfoField3),
    typeof(ConvertInfoField4),
    typeof(CategoryInfo))]
public sealed partial class Loader;
