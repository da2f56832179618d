namespace Game;

/// <summary>Is seen for a while after its first frame.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class SetVisibleForSecond : Component
{
    public float visibleTime;

    private void Hide() => Owner.SetActive(false);

    protected override void OnStarted() => CallLater(nameof(Hide), visibleTime);
}
