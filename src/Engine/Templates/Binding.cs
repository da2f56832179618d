namespace Engine;

/// <summary>A public method that an event calls because a template says so.</summary>
/// <param name="Argument">An object of the template, or a text that is read as the parameter's type; empty for no argument.</param>
/// <param name="TakesEventValue">The method gets what the event brings.</param>
internal sealed record Binding(EngineObject Target, string Method, object? Argument, bool TakesEventValue)
{
    public void Call(object? eventValue)
    {
        // What a template binds may be gone by now, as a handler added by code may.
        if (!Target) return;
        if (!Target.CallByName(Method, TakesEventValue ? eventValue : Argument)) Log.Error($"{Target} has no method {Method} to call.");
    }

    public Binding CopiedBy(Copying copying) =>
        new(copying.Reference(Target)!, Method, Argument is EngineObject argument ? copying.Reference(argument) : Argument, TakesEventValue);
}
