/*
 * Names the kinds into which SheetParser sorts column types.
 */
namespace Generators.Sheets;

internal enum ColumnKind
{
    Number,
    Enum,
    Boolean,
    String,
    TimeSpan,
    DateTime,
}
