namespace Engine;

/// <summary>Something that a routine can wait for; asked once a frame.</summary>
public interface IWaitable
{
    bool Done { get; }
}
