using System.Runtime.CompilerServices;

namespace ZozivuVIR.StreamExtensions;

// Class objects carry their class id, so that a derived object arrives as what it is. Objects within objects are read on the
// stack, whose end must not be reached: that would end the program.
public static partial class Util
{
    public static void WriteObject(this BinaryWriter writer, Class? value)
    {
        writer.Write(value != null);
        value?.Write(writer);
    }

    /// <summary>Reads into the object that the field holds when it has the same class; keeps it when none was sent.</summary>
    public static void ReadObject<T>(this ref BinaryReader reader, ref T? value) where T : Class
    {
        if (!reader.ReadBoolean()) return;
        RuntimeHelpers.EnsureSufficientExecutionStack();
        var classId = reader.ReadInt32();
        if (value?.ClassId__ != classId) value = ClassFactory.Create<T>(classId);
        value.Read(ref reader);
    }

    /// <summary>Writes a list of objects; a null list and an empty one are both absent.</summary>
    public static void WriteObjects<T>(this BinaryWriter writer, List<T>? list) where T : Class
    {
        var present = list is { Count: > 0 };
        writer.Write(present);
        if (!present) return;
        writer.Write(list!.Count);
        foreach (var item in list) item.Write(writer);
    }

    public static void ReadObjects<T>(this ref BinaryReader reader, ref List<T>? list) where T : Class
    {
        if (!reader.ReadHead(ref list, sizeof(int), out var count)) return;
        RuntimeHelpers.EnsureSufficientExecutionStack();
        for (var i = 0; i < count; i++)
        {
            var item = ClassFactory.Create<T>(reader.ReadInt32());
            item.Read(ref reader);
            list.Add(item);
        }
    }
}
