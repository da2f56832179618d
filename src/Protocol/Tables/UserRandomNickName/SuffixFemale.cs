namespace TBL.UserRandomNickName;

/// <summary>Suffixes of the female set.</summary>
[Sheet]
public sealed partial class SuffixFemale
{
    [Key] public readonly string Text;
}
