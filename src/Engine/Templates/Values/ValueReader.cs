namespace Engine;

/// <summary>Reads authored values of one type. The reader for a type is chosen when the type is first met.</summary>
internal abstract class ValueReader<T>
{
    public static readonly ValueReader<T> Instance = Choose();

    /// <summary>False when the text means nothing for this type; the field then stays as it was.</summary>
    public abstract bool TryRead(in AuthoredValue value, ref T field);

    private static ValueReader<T> Choose()
    {
        var type = typeof(T);
        if (ValueTexts.Find<T>() is { } parse) return new TextReader<T>(parse);
        if (type.IsEnum) return Make(typeof(EnumReader<>), type);
        if (Nullable.GetUnderlyingType(type) is { } bare) return Make(typeof(NullableReader<>), bare);
        if (type.IsSZArray) return Make(typeof(ArrayReader<>), type.GetElementType()!);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>)) return Make(typeof(ListReader<>), type.GetGenericArguments()[0]);
        if (type.IsAssignableTo(typeof(CallbackList))) return Make(typeof(CallbackReader<>), type);
        if (type.IsAssignableTo(typeof(IAuthored)) && !type.IsAssignableTo(typeof(EngineObject))) return Make(typeof(RecordReader<>), type);
        if (!type.IsValueType) return Make(typeof(ReferenceReader<>), type);
        throw new NotSupportedException($"{type} cannot stand in a template.");
    }

    private static ValueReader<T> Make(Type reader, Type argument) => (ValueReader<T>)Activator.CreateInstance(reader.MakeGenericType(argument))!;
}
