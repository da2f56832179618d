namespace Game;

public partial class Commander
{
    /// <summary>Where effects sit that belong to the whole character.</summary>
    private static readonly EffectInfo s_wholeBody = new()
    {
        isTargetBased = true,
        effectAnchorType = eEffectAnchorType.ROOT,
        effectTargetAnchorType = eEffectAnchorType.ROOT,
    };

    /// <summary>Shows an effect on the character, which goes along with it.</summary>
    public SceneObject? ShowEffect(SceneObject? template) =>
        template ? Level.Instance.Live()?.EffectManager.Live()?.CreateEffectObject(template, s_wholeBody, TF, null, activate: true) : null;
}
