/*
 * Passes the calls of ISheet on to the static members of the row class, so that callers can handle
 * a sheet without its row type; it holds no rows itself.
 */
namespace TBL;

internal sealed class Sheet<TRow, TKey> : ISheet
    where TRow : SheetRow<TRow, TKey>, ISheetRow<TRow, TKey>
    where TKey : notnull
{
    /// <summary>
    /// The last namespace part and the class name: TBL.EventReward.EventLink gives
    /// "EventReward.EventLink".
    /// </summary>
    public string Name { get; } = $"{typeof(TRow).Namespace!.Split('.')[^1]}.{typeof(TRow).Name}";
    public IReadOnlyList<Column> Columns => field ??= TRow.Columns;

    public object ParseRow(IReadOnlyList<string?> cells)
    {
        var source = new RowText(Columns, cells);
        return TRow.Read(ref source);
    }

    public object KeyOf(object row) => ((TRow)row).Key;
    public void SetRows(IEnumerable<object> rows) => SheetRow<TRow, TKey>.SetRows([.. rows.Cast<TRow>()]);
    public void Read(ref SheetReader reader) => SheetRow<TRow, TKey>.ReadStream(ref reader);
    public void Write(SheetWriter writer) => SheetRow<TRow, TKey>.WriteStream(writer);
}
