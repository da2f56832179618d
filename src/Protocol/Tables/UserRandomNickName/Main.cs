namespace TBL.UserRandomNickName;

/// <summary>First pieces of proposed names.</summary>
[Sheet]
public sealed partial class Main
{
    [Key] public readonly string Text;
}
