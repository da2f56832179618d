namespace Engine;

/// <summary>What all lists of handlers share: the methods that a template binds, kept apart from the handlers that code adds.</summary>
public abstract class CallbackList
{
    private Binding[] _authored = [];

    private protected CallbackList() { }

    /// <summary>How many handlers came with the template.</summary>
    public int AuthoredCount => _authored.Length;

    internal void SetAuthored(Binding[] bindings) => _authored = bindings;

    /// <summary>Takes over the template's handlers, bound to the copies of their targets; those that code added stay behind.</summary>
    internal void CopyFrom(CallbackList other, Copying copying) =>
        _authored = other._authored.Length == 0 ? [] : Array.ConvertAll(other._authored, binding => binding.CopiedBy(copying));

    private protected void InvokeAuthored(object? value)
    {
        foreach (var binding in _authored)
        {
            try
            {
                binding.Call(value);
            }
            catch (Exception error)
            {
                Log.Exception(error, binding.Target);
            }
        }
    }
}
