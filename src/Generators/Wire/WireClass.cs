namespace Generators.Wire;

/// <summary>A class and the id by which readers create it.</summary>
internal sealed record WireClass(int Id, string Code);
