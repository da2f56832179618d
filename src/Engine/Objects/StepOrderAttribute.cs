namespace Engine;

/// <summary>Places all steps of a component class before those of classes with a higher number; the default is 0.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class StepOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
