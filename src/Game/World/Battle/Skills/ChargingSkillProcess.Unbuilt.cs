namespace Game;

/// <summary>Charges a skill.</summary>
public partial class ChargingSkillProcess : QXComponent;
