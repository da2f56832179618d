namespace Service;

/// <summary>All things of one kind that belong to no character: guilds, listings, seasons. Deeds add, change and remove them.</summary>
internal sealed class Kept<T>(Store store, Part part) where T : Message, IMarked, new()
{
    private readonly Dictionary<ulong, T> _all = store.Load<T>(part);

    public Part Part => part;

    public IReadOnlyCollection<T> All => _all.Values;

    public T? Find(ulong id) => _all.GetValueOrDefault(id);

    /// <summary>For <see cref="Deed"/>, which alone changes what is kept.</summary>
    public void Put(ulong id, T? thing)
    {
        if (thing == null) _all.Remove(id);
        else _all[id] = thing;
    }
}
