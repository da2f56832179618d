namespace AI;

/// <summary>The variables of one tree by their names.</summary>
public sealed class SharedVariables
{
    private readonly Dictionary<string, SharedVariable> _variables = [];

    /// <summary>The first variable of a name holds the value for all of them.</summary>
    public void Join<T>(ref T variable) where T : SharedVariable
    {
        if (variable.Name.Length == 0) return;
        if (_variables.TryAdd(variable.Name, variable)) return;
        variable = _variables[variable.Name] as T ?? throw new InvalidOperationException($"{variable.Name} is used for values of two kinds.");
    }
}
