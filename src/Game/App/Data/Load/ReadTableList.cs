namespace Game;

/// <summary>The steps of the login load in their order.</summary>
public sealed class ReadTableList
{
    private readonly List<ReadTableInfo> _steps = [];

    public int Count => _steps.Count;

    public ReadTableInfo this[int index] => _steps[index];

    public void Add(string name, Func<bool> action) => Add(new ReadTableInfo(name, action));

    public void Add(ReadTableInfo step) => _steps.Add(step);

    /// <summary>For scenes without a login: takes all steps at once.</summary>
    public void RunAll()
    {
        foreach (var step in _steps) step.Action();
    }

    public void Clear() => _steps.Clear();
}
