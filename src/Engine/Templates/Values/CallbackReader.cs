/*
 * Reads the calls of an event from one text. TryRead splits the text, Bind turns each call into a
 * binding, and FindTarget picks the object or component that has the method. Paths are looked up
 * in the tree that the builder has made, so that tree must be complete before events are read.
 */
namespace Engine;

/// <summary>
/// The methods that an event calls: "/Panel:Close", "/Panel:Close(true)", several separated by semicolons. Without parentheses a
/// method with a parameter gets what the event brings.
/// </summary>
internal sealed class CallbackReader<T> : ValueReader<T> where T : CallbackList
{
    /// <summary>
    /// Returns true even if calls are wrong: Bind reports each of those itself, and the others are
    /// still bound.
    /// </summary>
    public override bool TryRead(in AuthoredValue value, ref T field)
    {
        // An existing event is filled in place. ReadInto passes a local variable, so a new object
        // would never reach the owner.
        field ??= Activator.CreateInstance<T>();
        var bindings = new List<Binding>();
        // The split comes before parentheses are looked at, so an argument cannot hold a
        // semicolon.
        foreach (var call in value.Text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (Bind(value, call) is { } binding) bindings.Add(binding);
        field.SetAuthored([.. bindings]);
        return true;
    }

    private static Binding? Bind(in AuthoredValue value, string call)
    {
        var colon = call.IndexOf(':');
        var open = call.IndexOf('(');
        // A parenthesis must come after the colon and be closed by the last character.
        if (colon < 0 || open >= 0 && (open < colon || !call.EndsWith(')')))
        {
            value.Report($"{value.Name}: \"{call}\" is not written as /Path:Method or /Path:Method(value).");
            return null;
        }
        // In "/Panel:Close(true)" the colon is at 6 and the parenthesis at 12, which gives
        // "/Panel", "Close" and "true".
        var path = call[..colon];
        var method = call[(colon + 1)..(open < 0 ? call.Length : open)];
        if (value.Builder?.Find(path) is not { } owner)
        {
            value.Report($"{value.Name}: there is no object {path}.");
            return null;
        }
        if (FindTarget(owner, method) is not { } target)
        {
            value.Report($"{value.Name}: nothing on {path} has a public method {method}.");
            return null;
        }
        if (open < 0) return new Binding(target, method, null, TakesEventValue: true);
        var argument = call[(open + 1)..^1].Trim();
        // An argument that starts with / is passed as the object at that path, any other as its
        // text.
        return new Binding(target, method, argument.StartsWith('/') ? value.Builder.Find(argument) : argument, TakesEventValue: false);
    }

    /// <summary>
    /// Components are asked in their order and the first with such a method wins; the object itself
    /// comes last.
    /// </summary>
    private static EngineObject? FindTarget(SceneObject owner, string method)
    {
        foreach (var component in owner.Components)
            if (Has(component, method)) return component;
        return Has(owner, method) ? owner : null;
    }

    private static bool Has(EngineObject target, string method)
    {
        // Compares names only, going through the whole list because GetMethod would throw for a
        // name with several overloads.
        foreach (var candidate in target.GetType().GetMethods())
            if (candidate.Name == method) return true;
        return false;
    }
}
