namespace Game;

/// <summary>Is seen only by those who author a template.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class DisableRendererWhenStart : Component
{
    protected override void OnStarted()
    {
        if (GetComponent<Renderer>() is { } renderer) renderer.Enabled = false;
    }
}
