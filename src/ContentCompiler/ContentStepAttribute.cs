namespace ContentCompiler;

/// <summary>
/// Registers a <see cref="FileStep"/> or <see cref="GroupStep"/> for sources whose names end so (".xml", ".model.xml"). A source
/// goes to the step with the longest ending that fits.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class ContentStepAttribute(string ending) : Attribute
{
    public string Ending { get; } = ending;
}
