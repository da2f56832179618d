namespace Engine.UI;

/// <summary>Which characters an input field takes.</summary>
public enum InputKind
{
    Any,
    /// <summary>Digits, and a minus sign in front.</summary>
    Whole,
    /// <summary>Digits with one point, and a minus sign in front.</summary>
    Decimal,
    /// <summary>Shows dots and is never copied.</summary>
    Password,
}
