namespace Const;

/// <summary>Colours that carry a meaning.</summary>
public static class UIColor
{
    /// <summary>A price or requirement that the player does not meet.</summary>
    public static readonly Color Red_NotEnoughValue = new(0.8352f, 0.098f, 0.0588f);

    /// <summary>The character evaded.</summary>
    public static readonly Color DodgeText = Color.FromBytes(112, 255, 108);

    /// <summary>A target cannot be controlled.</summary>
    public static readonly Color ImmuneText = Color.FromBytes(203, 203, 203);

    /// <summary>A target resisted being controlled.</summary>
    public static readonly Color ResistanceText = Color.FromBytes(255, 243, 108);
}
