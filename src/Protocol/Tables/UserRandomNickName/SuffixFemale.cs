namespace TBL.UserRandomNickName;

/// <summary>Suffixes of the female set.</summary>
[Sheet(typeof(Main))]
public sealed partial class SuffixFemale;
