namespace Service;

/// <summary>Numbers that are given out once: for accounts, characters, items and mails. The next one is kept with whatever used the last.</summary>
/// <param name="next">The first that is free.</param>
internal sealed class Numbers(ulong next)
{
    public const ulong First = 1_000_000_001;

    private ulong _next = next;

    public StoredRow Row => RowOf(_next);

    /// <param name="known">The numbers of accounts and characters, should the next one be lost.</param>
    public static Numbers Load(Store store, IEnumerable<ulong> known) =>
        new(store.Read(Part.Numbers) is [{ Form: { } form }] ? BitConverter.ToUInt64(form) : Beyond(known));

    public static StoredRow RowOf(ulong next) => new(Part.Numbers, 0, BitConverter.GetBytes(next));

    /// <summary>A number larger than any that a thing of these owners can have.</summary>
    public static ulong Beyond(IEnumerable<ulong> known) => known.DefaultIfEmpty().Max() is > 0 and var largest ? largest + (1UL << 32) : First;

    public ulong Next() => _next++;
}
