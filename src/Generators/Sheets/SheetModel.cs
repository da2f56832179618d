using Generators.Common;

namespace Generators.Sheets;

internal sealed record SheetModel(string Namespace, string Name, EquatableArray<ColumnModel> Columns, EquatableArray<Problem> Problems);
