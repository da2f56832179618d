namespace TBL.UserRandomNickName;

/// <summary>Suffixes of the male set.</summary>
[Sheet]
public sealed partial class SuffixMale
{
    [Key] public readonly string Text;
}
