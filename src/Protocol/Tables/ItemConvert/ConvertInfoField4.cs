namespace TBL.ItemConvert;

/// <summary>A recipe of the fourth field converter.</summary>
[Sheet(typeof(ConvertInfo))]
public sealed partial class ConvertInfoField4;
