namespace Generators.Scene;

/// <summary>How a copy takes over a value.</summary>
internal enum CopyKind
{
    /// <summary>Numbers, texts and what else never changes.</summary>
    Assigned,

    /// <summary>One object, which may have been copied too.</summary>
    Reference,

    /// <summary>Lists, records and whatever may hold references.</summary>
    Value,

    /// <summary>An event that its owner keeps and that is filled.</summary>
    Filled,
}
