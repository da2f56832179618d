namespace RTC.Base;

/// <param name="Result">A value for each parameter that could be read.</param>
public sealed record ParserResult(object?[] Result, string[] Errors)
{
    public bool IsValid => Errors.Length == 0;
}
