namespace TBL.UserRandomNickName;

/// <summary>Second suffixes of the female set.</summary>
[Sheet]
public sealed partial class SubSuffixFemale
{
    [Key] public readonly string Text;
}
