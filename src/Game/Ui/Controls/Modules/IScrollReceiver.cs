namespace Game;

/// <summary>Hears from the items of a list.</summary>
public interface IScrollReceiver
{
    /// <summary>An item shows this value now.</summary>
    void OnSetInfoEvent<T>(T value);

    void OnSelectEvent<T>(T value);
}
