namespace RTC.Base;

/// <summary>For a parameter that takes the rest of the line as it is.</summary>
public readonly record struct PlainText(string Value)
{
    public static implicit operator string(PlainText text) => text.Value;

    public static implicit operator PlainText(string value) => new(value);
}
