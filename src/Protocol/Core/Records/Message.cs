using System.Numerics;

namespace ZozivuVIR;

/// <summary>
/// Base of every class declared with <see cref="WireAttribute"/>. Its generated half writes, reads, resets and copies the
/// columns; what all have in common stands here.
/// </summary>
public abstract class Message : Class
{
    public sealed override void OnInitialize() { }

    public override void Write(BinaryWriter writer)
    {
        writer.Write(ClassId__);
        WriteColumns(writer);
    }

    public override void Read(ref BinaryReader reader) => ReadColumns(ref reader);

    /// <summary>A new object of the same class with copies of all columns.</summary>
    public virtual Class Clone__()
    {
        var clone = (Message)ClassFactory.Create(ClassId__);
        clone.CopyColumns(this, Copying.All);
        return clone;
    }

    /// <summary>True: a class without keys has no other identity than its place.</summary>
    public bool EqualKey() => true;

    internal void Take(Message from, Copying how) => CopyColumns(from, how);

    protected virtual void WriteColumns(BinaryWriter writer) { }

    protected virtual void ReadColumns(ref BinaryReader reader) { }

    /// <summary>Takes the columns that both objects have.</summary>
    protected virtual void CopyColumns(Message from, Copying how) { }

    protected static string[] Texts(int length)
    {
        var texts = new string[length];
        Array.Fill(texts, "");
        return texts;
    }

    protected static void Reset<T>(T[]? array)
    {
        if (array is string[] texts) Array.Fill(texts, "");
        else if (array != null) Array.Clear(array);
    }

    /// <summary>Copies an array into this object's own, which gets the other's length unless the copy is to keep it.</summary>
    protected static void Copy<T>(ref T[] array, T[]? from, Copying how)
    {
        if (from == null) return;
        if (array == null || how != Copying.Fresh && array.Length != from.Length) array = new T[from.Length];
        Array.Copy(from, array, Math.Min(from.Length, array.Length));
    }

    protected static void CopyObjects<T>(ref T[] array, T[]? from, Copying how) where T : Message
    {
        Copy(ref array, from, how);
        foreach (ref var item in array.AsSpan()) item = item?.CopyTable()!;
    }

    protected static void Copy<T>(List<T>? list, List<T>? from)
    {
        list?.Clear();
        if (from != null) list?.AddRange(from);
    }

    protected static void CopyObjects<T>(List<T>? list, List<T>? from) where T : Message
    {
        list?.Clear();
        if (from != null) list?.AddRange(from.Select(item => item.CopyTable()!));
    }

    /// <summary>Copies a nested object into the one that is held, or replaces that if it is of another class.</summary>
    protected static void Copy<T>(ref T held, T? from) where T : Message?
    {
        if (from == null) return;
        if (held?.ClassId__ == from.ClassId__) held!.Take(from, Copying.All);
        else held = (T)from.Clone__();
    }

    protected static void Add<T>(T[] array, T[] increase) where T : INumber<T>
    {
        for (var i = Math.Min(array.Length, increase.Length) - 1; i >= 0; i--) array[i] += increase[i];
    }

    protected static void Stamp(DateTime[] array, DateTime[] moved)
    {
        for (var i = Math.Min(array.Length, moved.Length) - 1; i >= 0; i--)
        {
            if (moved[i] != default) array[i] = moved[i];
        }
    }
}
