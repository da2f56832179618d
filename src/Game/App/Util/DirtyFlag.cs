namespace Game;

/// <summary>64 flags in one word, to keep book of what is to be refreshed.</summary>
public struct DirtyFlag(ulong flags)
{
    public const ulong NoneFlag = 0;
    public const ulong ALLFlag = ulong.MaxValue;

    public ulong dirtyFlag = flags;

    public static implicit operator ulong(DirtyFlag flag) => flag.dirtyFlag;

    public static implicit operator DirtyFlag(ulong flags) => new(flags);

    /// <summary>The flag of a small enumeration value.</summary>
    public static int ValueToFlag(int value) => 1 << value;

    public static bool Has(ulong val, ulong flag) => (val & flag) == flag;

    public static void Set(ref ulong val, ulong flag) => val = flag;

    public static void Add(ref ulong val, ulong flag) => val |= flag;

    public static ulong Add(ulong val, ulong flag) => val | flag;

    public static void Remove(ref ulong val, ulong flag) => val &= ~flag;

    public static ulong Remove(ulong val, ulong flag) => val & ~flag;

    public static void Clear(ref ulong val) => val = NoneFlag;

    public readonly bool Has(ulong flags) => Has(dirtyFlag, flags);

    public void Set(ulong flags) => dirtyFlag = flags;

    public void Add(ulong flags) => dirtyFlag |= flags;

    public void Remove(ulong flags) => dirtyFlag &= ~flags;

    public void Clear() => dirtyFlag = NoneFlag;

    public void All() => dirtyFlag = ALLFlag;

    public readonly bool IsValid() => dirtyFlag != NoneFlag;

    /// <summary>Whether all of the flags were set; they are cleared in either case.</summary>
    public bool CheckRemove(ulong flag)
    {
        var had = Has(flag);
        Remove(flag);
        return had;
    }
}
