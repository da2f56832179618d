using ZozivuVIR.StreamExtensions;

namespace Service;

/// <summary>The form in which things are kept: the one in which they travel, with all columns.</summary>
internal static class Form
{
    private static readonly BinaryWriter s_writer = new();

    /// <summary>For the main thread.</summary>
    public static byte[] Of<T>(T thing) where T : Message, IMarked
    {
        s_writer.Position = 0;
        thing.MarkAll(eDirtyFlag.TRANSPORT);
        s_writer.WriteObject(thing);
        thing.MarkAll(eDirtyFlag.NONE);
        return s_writer.Written.ToArray();
    }

    public static T Read<T>(byte[] form) where T : Message, IMarked, new()
    {
        T? thing = new();
        thing.OnDestroy();
        var reader = new BinaryReader(form);
        reader.ReadObject(ref thing);
        thing!.MarkAll(eDirtyFlag.NONE);
        return thing;
    }
}
