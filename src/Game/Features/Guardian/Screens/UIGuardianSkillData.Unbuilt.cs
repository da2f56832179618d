namespace Game;

/// <summary>A guardian's skill as screens show it.</summary>
public partial class UIGuardianSkillData;
