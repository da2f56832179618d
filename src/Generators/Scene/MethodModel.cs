namespace Generators.Scene;

/// <summary>A method that templates or delayed calls may name.</summary>
/// <param name="Parameter">The type of its parameter; null when it has none.</param>
/// <param name="Default">The parameter's default value, as it is written.</param>
internal sealed record MethodModel(string Name, string? Parameter, string? Default);
