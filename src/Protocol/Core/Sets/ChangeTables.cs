namespace ZozivuVIR;

/// <summary>
/// Edits a held record set by keys: each accessor hands out the row to change, copied into <see cref="OutTables"/> when it is
/// first asked for. The changes reach <see cref="OldTables"/> through the merge, by the marks that the editor sets.
/// </summary>
public abstract class ChangeTables<TSet>(TSet oldTables, TSet outTables) where TSet : RecordSet<TSet>, new()
{
    public TSet OldTables = oldTables;
    public TSet OutTables = outTables;

    public void AffectedTables() => OldTables.AffectedTables(OutTables);

    public void ArrangeTables() => OldTables.ArrangeTables();

    protected static TRow? Row<TRow>(List<TRow> changed, List<TRow> held, Predicate<TRow> isSame) where TRow : Record
    {
        if (changed.Find(isSame) is { } row) return row;
        if (held.Find(isSame)?.CopyTable() is not { } copy) return null;
        changed.Add(copy);
        return copy;
    }

    protected static TRow Single<TRow>(TRow changed, TRow held, Predicate<TRow> isSame) where TRow : Record
    {
        if (!isSame(changed)) changed.CopyFrom(held);
        return changed;
    }
}
