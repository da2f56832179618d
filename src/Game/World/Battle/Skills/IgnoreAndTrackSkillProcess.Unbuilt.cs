namespace Game;

/// <summary>The character passes through enemies.</summary>
public partial class IgnoreAndTrackSkillProcess : QXComponent
{
    public void IngoreCollider(bool isCollider) => Unbuilt.Tell();
}
