/// <summary>Points of a body that hold effects.</summary>
public enum eEffectAnchorType : byte
{
    ROOT = 0,
    HEAD = 1,
    LEFT_HAND = 2,
    RIGHT_HAND = 3,
    LEFT_FOOT = 4,
    RIGHT_FOOT = 5,
    CHEST = 7,
    VERTICAL_UPWARD_FROM_COUNTER_ANCHOR = 8,
}
