namespace Engine;

/// <summary>A value as it stands in a template: a text, or an element with fields or items of its own.</summary>
public readonly struct AuthoredValue
{
    internal AuthoredValue(TemplateBuilder? builder, string name, string text, int line, TemplateNode? node = null)
    {
        Builder = builder;
        Name = name;
        Text = text;
        Line = line;
        Node = node;
    }

    internal TemplateBuilder? Builder { get; }

    /// <summary>The attribute or element that holds the value.</summary>
    internal string Name { get; }

    internal string Text { get; }

    internal int Line { get; }

    internal TemplateNode? Node { get; }

    /// <summary>Puts the value into a field; what cannot be read is reported and leaves the field as it is.</summary>
    public void Read<T>(ref T field)
    {
        if (!ValueReader<T>.Instance.TryRead(this, ref field)) Report($"{Name}: \"{Text}\" is no {typeof(T).Name}.");
    }

    /// <summary>Puts bindings into an event that its owner keeps.</summary>
    public void ReadInto(CallbackList signal) => Read(ref signal);

    internal void Report(string message) => Builder?.Source.Report(Line, message);
}
