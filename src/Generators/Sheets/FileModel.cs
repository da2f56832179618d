using Generators.Common;

namespace Generators.Sheets;

/// <summary>A table file: its loader class and the names of its sheets in file order.</summary>
internal sealed record FileModel(string Namespace, string Name, EquatableArray<string> Sheets, EquatableArray<Problem> Problems);
