namespace Game;

/// <summary>Switches off a camera that is kept for its settings alone.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class MultithreadedRendererCamera : Component
{
    protected override void OnCreated()
    {
        if (GetComponent<Camera>() is { } camera) camera.Enabled = false;
    }
}
