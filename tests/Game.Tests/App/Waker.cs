/*
 * Runs the Woke action each time the component is enabled or Call is used, and does nothing while
 * no action is set.
 */
namespace Game.Tests.App;

internal sealed class Waker : Component
{
    public Action? Woke { get; set; }

    public void Call() => Woke?.Invoke();

    protected override void OnEnabled() => Call();
}
