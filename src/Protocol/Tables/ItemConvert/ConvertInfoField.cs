namespace TBL.ItemConvert;

/// <summary>A recipe of the first field converter.</summary>
[Sheet(typeof(ConvertInfo))]
public sealed partial class ConvertInfoField;
