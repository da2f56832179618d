namespace Engine.UI;

/// <summary>Lets the pointer reach the graphics of its canvas. The nearest one above a graphic decides.</summary>
public sealed partial class HitTester : UIComponent
{
    protected override void OnEnabled() => Canvas.MarkAbove(Transform);

    protected override void OnDisabled() => Canvas.MarkAbove(Transform);
}
