namespace Engine;

/// <summary>
/// A plain class or struct with authored fields. The element may be named after a derived class, whose fields it then has.
/// </summary>
internal sealed class RecordReader<T> : ValueReader<T> where T : IAuthored
{
    public override bool TryRead(in AuthoredValue value, ref T field)
    {
        if (value.Node is not { } node || value.Builder is not { } builder) return false;
        var type = Classes.Find(node.Name);
        if (type is null || !type.IsAssignableTo(typeof(T))) type = typeof(T);
        if (field is null || field.GetType() != type)
        {
            if (type.IsAbstract) return false;
            field = (T)Activator.CreateInstance(type, nonPublic: true)!;
        }
        builder.SetFields(ref field, node);
        return true;
    }
}
