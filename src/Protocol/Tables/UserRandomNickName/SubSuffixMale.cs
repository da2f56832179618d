namespace TBL.UserRandomNickName;

/// <summary>Second suffixes of the male set.</summary>
[Sheet]
public sealed partial class SubSuffixMale
{
    [Key] public readonly string Text;
}
