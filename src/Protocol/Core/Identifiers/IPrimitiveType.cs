namespace ZozivuVIR;

/// <summary>The family of typed identifiers: each wraps one integer.</summary>
public interface IPrimitiveType<out T>
{
    T Get { get; }
}
