namespace ZozivuVIR;

/// <summary>Hands a value on so that the receiver can use it but not replace it.</summary>
public readonly struct Const<T>(T value)
{
    public T Value => value;

    public T Get => value;
}
