namespace ZozivuVIR;

/// <summary>
/// The rows that belong together: single rows and lists of rows, never null. Changes arrive as a set that holds only changed
/// rows; <see cref="AffectedTables"/> merges it and <see cref="ArrangeTables"/> ends the merge.
/// </summary>
public abstract class RecordSet<TSelf> : Message where TSelf : RecordSet<TSelf>, new()
{
    /// <summary>An empty set.</summary>
    public static TSelf Create()
    {
        var set = new TSelf();
        set.OnDestroy();
        return set;
    }

    /// <summary>Takes over a full set. A list without rows leaves the held one as it is: nobody can tell it from one not sent.</summary>
    public void CopyFrom(TSelf source) => Visit(new Taking(), source);

    /// <summary>Makes the other set the same as this one; lists of equal length keep their row objects.</summary>
    public void CopyTo(TSelf target) => Visit(new Giving(), target);

    public void AffectedTables(TSelf source) => Visit(new Merging(), source);

    public void ArrangeTables() => Visit(new Settling(), (TSelf)this);

    /// <summary>Marks every row, so that the whole set travels.</summary>
    public void MarkAll(eDirtyFlag flag) => Visit(new Marking(flag), (TSelf)this);

    /// <summary>Shows the visitor each member of both sets, in their order.</summary>
    protected abstract void Visit<TVisitor>(TVisitor visitor, TSelf other) where TVisitor : struct, IMemberVisitor;

    protected sealed override void CopyColumns(Message from, Copying how)
    {
        if (from is TSelf other) other.CopyTo((TSelf)this);
    }

    private readonly struct Taking : IMemberVisitor
    {
        public void Single<T>(ref T held, ref T other) where T : Record
        {
            if (other != null) held.CopyFrom(other);
        }

        public void List<T>(ref List<T> held, ref List<T> other) where T : Record
        {
            if (other is not { Count: > 0 }) return;
            held.Clear();
            other.CopyTo(ref held!);
        }
    }

    private readonly struct Giving : IMemberVisitor
    {
        public void Single<T>(ref T held, ref T other) where T : Record
        {
            if (held == null || other == null) other = held?.CopyTable()!;
            else other.CopyFrom(held);
        }

        public void List<T>(ref List<T> held, ref List<T> other) where T : Record
        {
            if (held == null) other = null!;
            else if (other?.Count == held.Count)
            {
                for (var i = 0; i < held.Count; i++) other[i].CopyFrom(held[i]);
            }
            else
            {
                other?.Clear();
                held.CopyTo(ref other!);
            }
        }
    }

    private readonly struct Merging : IMemberVisitor
    {
        public void Single<T>(ref T held, ref T other) where T : Record => held.AffectedTables(other);
        public void List<T>(ref List<T> held, ref List<T> other) where T : Record => held.AffectedTables(other);
    }

    private readonly struct Settling : IMemberVisitor
    {
        public void Single<T>(ref T held, ref T other) where T : Record => held.ArrangeTables();
        public void List<T>(ref List<T> held, ref List<T> other) where T : Record => held.ArrangeTables();
    }

    private readonly struct Marking(eDirtyFlag flag) : IMemberVisitor
    {
        public void Single<T>(ref T held, ref T other) where T : Record => held.eflag = flag;

        public void List<T>(ref List<T> held, ref List<T> other) where T : Record
        {
            foreach (var row in held) row.eflag = flag;
        }
    }
}
