namespace ZozivuVIR;

/// <summary>Makes the object that a class id names. Every assembly brings its catalogue as soon as it is used.</summary>
public static class ClassFactory
{
    private static readonly Lock s_registering = new();
    private static volatile ClassCatalog[] s_catalogs = [];

    /// <summary>All known ids, those of the first catalogue first.</summary>
    public static IEnumerable<int> Ids => s_catalogs.SelectMany(catalog => catalog.Ids.ToArray()).Distinct();

    /// <summary>Adds a catalogue once; an id that an earlier one knows keeps its class.</summary>
    public static void Register(ClassCatalog catalog)
    {
        lock (s_registering)
        {
            if (!s_catalogs.Any(known => known.GetType() == catalog.GetType())) s_catalogs = [.. s_catalogs, catalog];
        }
    }

    /// <exception cref="KeyNotFoundException">No catalogue knows the id.</exception>
    public static Class Create(int classId)
    {
        foreach (var catalog in s_catalogs)
        {
            if (catalog.Create(classId) is { } created) return created;
        }
        throw new KeyNotFoundException($"No class has the id 0x{classId:X8}.");
    }

    /// <summary>As <see cref="Create(int)"/>, for a place that holds a <typeparamref name="T"/>.</summary>
    /// <exception cref="InvalidCastException">The id names a class that does not belong there.</exception>
    public static T Create<T>(int classId) where T : Class => (T)Create(classId);
}
