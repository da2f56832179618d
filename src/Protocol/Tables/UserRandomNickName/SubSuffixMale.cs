namespace TBL.UserRandomNickName;

/// <summary>Second suffixes of the male set.</summary>
[Sheet(typeof(Main))]
public sealed partial class SubSuffixMale;
