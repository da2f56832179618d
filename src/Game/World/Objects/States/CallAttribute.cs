namespace Game;

/// <summary>Marks a state's method that answers to the message of a hash.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CallAttribute : Attribute
{
    public int MethodHash { get; set; } = -1;
}
