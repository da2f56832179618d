namespace TBL.UserRandomNickName;

/// <summary>Suffixes of the male set.</summary>
[Sheet(typeof(Main))]
public sealed partial class SuffixMale;
