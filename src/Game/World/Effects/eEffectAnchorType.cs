namespace Game;

/// <summary>Where an effect sits on a body.</summary>
public enum eEffectAnchorType : byte
{
    /// <summary>The body itself.</summary>
    ROOT = 0,
    HEAD = 1,
    LEFT_HAND = 2,
    RIGHT_HAND = 3,
    LEFT_FOOT = 4,
    RIGHT_FOOT = 5,
    CHEST = 7,

    /// <summary>No place of the body: high above the other end of the effect.</summary>
    VERTICAL_UPWARD_FROM_COUNTER_ANCHOR = 8,
}
