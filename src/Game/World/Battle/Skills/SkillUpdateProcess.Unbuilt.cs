namespace Game;

/// <summary>Keeps a character's skills going.</summary>
public partial class SkillUpdateProcess : QXComponent;
