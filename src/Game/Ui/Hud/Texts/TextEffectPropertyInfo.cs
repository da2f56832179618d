namespace Game;

/// <summary>The colour of an element's damage.</summary>
[Authored]
public partial class TextEffectPropertyInfo
{
    public ePropertyType type;
    public Color color = Color.White;
}
