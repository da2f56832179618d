namespace Game;

/// <summary>The template of one kind of text.</summary>
[Authored]
public partial class TextEffectInfo
{
    public TextEffectType type;
    public SceneObject mainTextEffectResource = null!;
}
