namespace Game;

/// <summary>The character uses a skill.</summary>
public partial class SkillProcess : QXComponent;
