namespace RTC.Base;

/// <summary>Parts a line into its command and the rest.</summary>
public abstract class AbstractAnalyzer
{
    public abstract AnalyzerResult Analyze(string rawCommand);
}
