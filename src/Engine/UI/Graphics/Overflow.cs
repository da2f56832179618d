namespace Engine.UI;

/// <summary>What happens to a text that is larger than its rectangle.</summary>
public enum Overflow
{
    Show,
    /// <summary>Ends with three dots where the room does.</summary>
    Shorten,
}
