namespace Engine;

/// <summary>Copies authored values of one type. The copier for a type is chosen when the type is first met.</summary>
internal abstract class ValueCopier<T>
{
    public static readonly ValueCopier<T> Instance = Choose();

    public abstract T Copy(T value, Copying copying);

    private static ValueCopier<T> Choose()
    {
        var type = typeof(T);
        if (type.IsSZArray) return Make(typeof(ArrayCopier<>), type.GetElementType()!);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>)) return Make(typeof(ListCopier<>), type.GetGenericArguments()[0]);
        if (type.IsAssignableTo(typeof(CallbackList))) return Make(typeof(CallbackCopier<>), type);
        if (type.IsAssignableTo(typeof(IAuthored)) && !type.IsAssignableTo(typeof(EngineObject))) return Make(typeof(RecordCopier<>), type);
        // Texts, curves and the like never change, so both may share them.
        return type.IsValueType || type == typeof(string) ? new SameValue<T>() : Make(typeof(ReferenceCopier<>), type);
    }

    private static ValueCopier<T> Make(Type copier, Type argument) => (ValueCopier<T>)Activator.CreateInstance(copier.MakeGenericType(argument))!;
}
