namespace TBL.UserRandomNickName;

/// <summary>Second suffixes of the female set.</summary>
[Sheet(typeof(Main))]
public sealed partial class SubSuffixFemale;
