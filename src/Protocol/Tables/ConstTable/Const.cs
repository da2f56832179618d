/*
 * Maps each eConstValue to one float; GetConstValue truncates it toward zero.
 */
namespace TBL.ConstTable;

[Sheet]
public sealed partial class Const
{
    [Key] public readonly eConstValue ID;
    public readonly float Value;
}
