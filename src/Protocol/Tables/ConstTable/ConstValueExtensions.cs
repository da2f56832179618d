using TBL.ConstTable;

namespace Extensions;

/// <summary>The value of a constant; one that the table lacks is 0.</summary>
public static class ConstValueExtensions
{
    public static int GetConstValue(this eConstValue key) => (int)key.GetConstFloatValue();

    public static float GetConstFloatValue(this eConstValue key) => Const.Find(key)?.Value ?? 0;

    public static float GetConstSqrFloatValue(this eConstValue key) => key.GetConstFloatValue() * key.GetConstFloatValue();
}
