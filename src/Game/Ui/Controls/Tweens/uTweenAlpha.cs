using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Fades what its object shows, and on request all below it, to the same alpha.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class uTweenAlpha : ValueTweener
{
    public bool includeChilds;

    private float mAlpha;

    public float alpha
    {
        get => mAlpha;
        set
        {
            SetAlpha(Transform, value);
            mAlpha = value;
        }
    }

    public void SetAlpha(Transform transform, float alpha)
    {
        foreach (var component in Owner.Components) Opacity.Set(component, alpha);
        if (!includeChilds) return;
        foreach (var child in transform.Children) SetAlphaChild(child, alpha);
    }

    /// <summary>Leaves out canvas groups, which would fade what is below them once more.</summary>
    public void SetAlphaChild(Transform transform, float alpha)
    {
        foreach (var component in transform.Owner.Components)
            if (component is not CanvasGroup) Opacity.Set(component, alpha);
        foreach (var child in transform.Children) SetAlphaChild(child, alpha);
    }

    protected override void Show(float value, bool finished) => alpha = value;
}
