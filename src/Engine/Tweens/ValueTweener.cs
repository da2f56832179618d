namespace Engine.Tweens;

/// <summary>Runs a number from one value to another; overshooting eases lead beyond them.</summary>
public abstract partial class ValueTweener : Tweener
{
    public float From { get; set; }

    public float To { get; set; } = 1;

    public float Value { get; private set; }

    protected sealed override void Apply(float factor, bool finished)
    {
        Value = From + (To - From) * factor;
        Show(Value, finished);
    }

    protected abstract void Show(float value, bool finished);
}
