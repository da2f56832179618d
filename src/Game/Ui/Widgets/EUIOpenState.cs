namespace Game;

public enum EUIOpenState
{
    /// <summary>Never opened, or closed and destroyed.</summary>
    None = 0,
    OnOpening = 1,
    Opened = 2,
    OnClosing = 3,
    Closed = 4,
    Max = 5,
}
