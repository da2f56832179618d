namespace Game;

/// <summary>Shows which skills come next by themselves.</summary>
public partial class UIAutoSkillViewer : Component
{
    public bool TryAutoSkill() => Unbuilt.Answer(false);

    public void StopAutoSkill() => Unbuilt.Tell();
}
