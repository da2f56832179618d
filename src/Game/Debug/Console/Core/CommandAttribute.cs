namespace RTC.Base;

/// <summary>Makes a static method a command of the developers' console.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CommandAttribute : Attribute
{
    /// <summary>What one types; made from the method's name when there is none.</summary>
    public string? Alias { get; init; }

    /// <summary>An example.</summary>
    public string? Usage { get; init; }

    public string? Description { get; init; }

    /// <summary>A public method of the same class that is called when somebody picks the command from the suggestions.</summary>
    public string? SelectedCommandCallbackName { get; init; }
}
