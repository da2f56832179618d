/*
 * Holds the choices by which UINumberValue decides which numbers to write, when to add the extra
 * text and which colour marks the limit.
 */
namespace Game;

public sealed partial class UINumberValue
{
    public enum ValueDisplayType
    {
        Value = 0,
        LimitValue = 1,
        ValueAndLmitValue = 2,
    }

    /// <summary>When the extra text shows.</summary>
    public enum PrefixType
    {
        None = -1,
        Always = 0,
        SmallValue = 1,
        OverFlow = 2,
    }

    public enum OverflowColorType
    {
        Custom = 0,
        Red_NotEnoughValue = 1,
    }
}
