namespace TBL.ItemConvert;

/// <summary>A recipe of the second field converter.</summary>
[Sheet(typeof(ConvertInfo))]
public sealed partial class ConvertInfoField2;
