namespace TBL.ItemConvert;

/// <summary>A recipe of the third field converter.</summary>
[Sheet(typeof(ConvertInfo))]
public sealed partial class ConvertInfoField3;
