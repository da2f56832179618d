namespace ZozivuVIR;

/// <summary>
/// The rows that belong together: single rows and lists of rows, never null. Changes arrive as a set that holds only changed
/// rows; <see cref="AffectedTables"/> merges it and <see cref="ArrangeTables"/> ends the merge.
/// </summary>
public abstract class RecordSet<TSelf> : Message, IMarked where TSelf : RecordSet<TSelf>, new()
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

    /// <summary>
    /// What changed since an earlier state of this set, marked as it is sent: INSERT, UPDATE or DELETE. The earlier set is used
    /// up for it. A deleted row travels as it was then, or as it is among the <paramref name="farewells"/>.
    /// </summary>
    public TSelf ChangesSince(TSelf earlier, IReadOnlyCollection<Record> farewells)
    {
        Visit(new Comparing(farewells), earlier);
        return earlier;
    }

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

    private readonly struct Comparing(IReadOnlyCollection<Record> farewells) : IMemberVisitor
    {
        private readonly BinaryWriter _one = new(256), _other = new(256);

        public void Single<T>(ref T held, ref T other) where T : Record
        {
            var isSame = IsSame(held, other);
            if (!isSame) other.CopyFrom(held);
            other.eflag = isSame ? eDirtyFlag.NONE : eDirtyFlag.UPDATE;
        }

        public void List<T>(ref List<T> held, ref List<T> other) where T : Record
        {
            List<T> changed = [];
            var next = 0;
            foreach (var row in held)
            {
                var at = Find(other, row, next);
                if (at >= 0) next = at + 1;
                if (at < 0 || !IsSame(row, other[at]))
                {
                    var copy = row.CopyTable()!;
                    copy.eflag = at < 0 ? eDirtyFlag.INSERT : eDirtyFlag.UPDATE;
                    changed.Add(copy);
                }
                if (at >= 0) other[at].eflag = eDirtyFlag.TRANSPORT;
            }
            foreach (var gone in other)
            {
                if (gone.eflag == eDirtyFlag.TRANSPORT) continue;
                if (farewells.OfType<T>().FirstOrDefault(row => row.CompareTo(gone) == 0) is { } last) gone.CopyFrom(last);
                gone.eflag = eDirtyFlag.DELETE;
                changed.Add(gone);
            }
            other = changed;
        }

        /// <summary>Rows mostly stand where they stood.</summary>
        private static int Find<T>(List<T> rows, T wanted, int next) where T : Record
        {
            for (var i = 0; i < rows.Count; i++)
            {
                var at = (next + i) % rows.Count;
                if (rows[at].CompareTo(wanted) == 0) return at;
            }
            return -1;
        }

        private bool IsSame(Record row, Record other)
        {
            (_one.Position, _other.Position, row.eflag, other.eflag) = (0, 0, eDirtyFlag.TRANSPORT, eDirtyFlag.TRANSPORT);
            row.Write(_one);
            other.Write(_other);
            (row.eflag, other.eflag) = (eDirtyFlag.NONE, eDirtyFlag.NONE);
            return _one.Written.SequenceEqual(_other.Written);
        }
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
