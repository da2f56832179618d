namespace Engine.Tests.Objects;

/// <summary>A component whose hooks a test writes where it needs them.</summary>
internal sealed class Script : Component
{
    public Action? WhenCreated, WhenEnabled, EachFrame, WhenDisabled, WhenDestroyed;

    protected override void OnCreated() => WhenCreated?.Invoke();
    protected override void OnEnabled() => WhenEnabled?.Invoke();
    protected override void OnFrame() => EachFrame?.Invoke();
    protected override void OnDisabled() => WhenDisabled?.Invoke();
    protected override void OnDestroyed() => WhenDestroyed?.Invoke();
}
