namespace Game;

/// <summary>The sprites of a decoration, for a <see cref="UISpriteAnimation"/> to show.</summary>
public sealed partial class UISpriteAnimationData : Component
{
    public List<Sprite> spriteList = [];
    public float intervalTime = 0.5f;
}
