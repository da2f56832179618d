/*
 * Keyed rows of target type, range and maximum count, listed in the Buff Loader.
 */
namespace TBL.Buff;

/// <summary>On whom a buff works.</summary>
[Sheet]
public sealed partial class BuffTargetInfo
{
    [Key] public readonly int ID;
    public readonly eBuffApplyTargetType TargetType;
    public readonly int TargetRange;
    public readonly int TargetMaxCount;
}
