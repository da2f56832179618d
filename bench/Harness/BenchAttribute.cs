namespace Bench;

/// <summary>Marks a static class whose <c>Run(Report)</c> measures one subject; <c>Bench NAME</c> runs it alone.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class BenchAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
