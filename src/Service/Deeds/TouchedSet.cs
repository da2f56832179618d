namespace Service;

/// <summary>A set of rows that a client holds, too: it is pushed what changed, unless the answer carries that.</summary>
internal sealed class TouchedSet<T>(T rows, Action<T> push, Action? complete = null) : Touched<T>(rows) where T : RecordSet<T>, new()
{
    private readonly List<Record> _farewells = [];
    private T? _changes;
    private bool _isAnswer;

    /// <summary>What changed, marked as it is sent; for the answer.</summary>
    public T Changes => _changes ?? RecordSet<T>.Create();

    /// <summary>Known when the deed is settled.</summary>
    public bool HasChanged => _changes != null;

    /// <summary>Leaves it to the answer to carry the changes.</summary>
    public TouchedSet<T> InAnswer()
    {
        _isAnswer = true;
        return this;
    }

    /// <summary>Takes out a row whose last state the client reads; any other is simply removed from its list.</summary>
    public void Remove<TRow>(List<TRow> held, TRow row) where TRow : Record
    {
        held.Remove(row);
        _farewells.Add(row);
    }

    public override bool Settle()
    {
        if (!base.Settle()) return false;
        if (complete != null)
        {
            complete();
            base.Settle();
        }
        if (!IsNew) _changes = Thing.ChangesSince(Before(), _farewells);
        return true;
    }

    public override void Push()
    {
        if (_changes != null && !_isAnswer) push(_changes);
    }
}
