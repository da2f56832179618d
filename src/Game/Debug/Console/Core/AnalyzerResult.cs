namespace RTC.Base;

/// <summary>A line taken apart.</summary>
/// <param name="Parameters">All that follows the command's name.</param>
public sealed record AnalyzerResult(string CommandName, string Parameters, string[] Errors)
{
    public bool IsValid => Errors.Length == 0;
}
