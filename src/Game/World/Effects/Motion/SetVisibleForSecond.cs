namespace Game;

/// <summary>Is seen for a while after its first frame.</summary>
public sealed partial class SetVisibleForSecond : Component
{
    public float visibleTime;

    private void Hide() => Owner.SetActive(false);

    protected override void OnStarted() => CallLater(nameof(Hide), visibleTime);
}
