using Generators.Common;

namespace Generators.Sheets;

/// <summary>A sheet; <c>Like</c> is the full name of the sheet whose columns it shares.</summary>
internal sealed record SheetModel(
    string Namespace, string Name, string? Like, EquatableArray<ColumnModel> Columns, EquatableArray<Problem> Problems);
