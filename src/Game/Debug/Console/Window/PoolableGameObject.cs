namespace RTC;

/// <summary>Something on the screen that is used again and again.</summary>
public abstract partial class PoolableGameObject : Component
{
    private bool _canBePooled = true;

    /// <summary>Nobody needs it now.</summary>
    public bool CanBePooled
    {
        get => _canBePooled && !Owner.Active;
        set => _canBePooled = value;
    }

    public void OnReset() => Owner.SetActive(true);

    public void OnPool() => Owner.SetActive(false);
}
