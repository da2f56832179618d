using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Fades what its object shows by a share of the alpha that it had in the beginning.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class uTweenAlphaNew : ValueTweener
{
    /// <summary>Fades all below the object as one, by its canvas group.</summary>
    public bool includeChilds = true;

    private readonly List<ValueInfo> _valueInfos = [];
    private float mAlpha;

    public float alpha
    {
        get => mAlpha;
        set
        {
            SetAlpha(value);
            mAlpha = value;
        }
    }

    public void SetAlpha(float alpha)
    {
        foreach (var info in _valueInfos)
            if (info._component) Opacity.Set(info._component, info._originValue * alpha);
    }

    /// <summary>The end shows by itself when the tween arrives there.</summary>
    public override void ShowEnd() { }

    protected override void OnCreated()
    {
        if (includeChilds) Record(Owner.EnsureComponent<CanvasGroup>());
        else
            foreach (var component in Owner.Components)
                if (component is not CanvasGroup) Record(component);
    }

    protected override void Show(float value, bool finished) => alpha = value;

    private void Record(Component component)
    {
        if (Opacity.TryGet(component, out var origin)) _valueInfos.Add(new ValueInfo(component, origin));
    }

    public readonly record struct ValueInfo(Component _component, float _originValue);
}
