namespace Game;

/// <summary>Switches its object off some time after it was switched on.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class FX_Deactive : Component
{
    public float _offSetTime;

    private void Hide() => Owner.SetActive(false);

    protected override void OnEnabled()
    {
        // Calls wait on while an object is hidden: the one of its last life must not end this one.
        CancelCall(nameof(Hide));
        CallLater(nameof(Hide), _offSetTime);
    }
}
