namespace Game;

/// <summary>Draws who made an effect once more with a material of the effect.</summary>
public partial class FxAddPassEffect : Component
{
    public Material? _material;
}
