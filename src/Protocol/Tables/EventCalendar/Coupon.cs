namespace TBL.EventCalendar;

/// <summary>A code that brings a letter with a reward, once for each account.</summary>
[Sheet]
public sealed partial class Coupon
{
    /// <summary>In capital letters.</summary>
    [Key] public readonly string Code;
    public readonly int RewardID;
    public readonly DateTime Begin;
    public readonly DateTime End;
}
