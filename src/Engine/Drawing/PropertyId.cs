namespace Engine;

/// <summary>A shader property's name as a number, the same for the process's life. A text converts to it by itself.</summary>
public readonly record struct PropertyId(int Number)
{
    private static readonly Dictionary<string, int> s_numbers = [];
    private static readonly List<string> s_names = [];

    public string Name
    {
        get
        {
            lock (s_names) return s_names[Number];
        }
    }

    public static implicit operator PropertyId(string name)
    {
        lock (s_names)
        {
            if (!s_numbers.TryGetValue(name, out var number))
            {
                s_numbers.Add(name, number = s_names.Count);
                s_names.Add(name);
            }
            return new PropertyId(number);
        }
    }

    public static implicit operator PropertyId(int number) => new(number);

    public static implicit operator int(PropertyId id) => id.Number;

    public override string ToString() => Name;
}
