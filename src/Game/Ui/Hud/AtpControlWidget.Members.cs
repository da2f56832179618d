using MultiGame;

namespace Game;

/// <summary>The controls as a game mode allows them, with those of the guardian.</summary>
public partial class AtpControlWidget : IngameControlWidget
{
    public UIAutoSkillViewer? autoSkillViewer;

    public void InitGuardian(Player player, GuardianLastActiveInfo lastInfo, List<GuardianCoolTimeInfo>? cooltimeList) => Unbuilt.Tell();

    /// <summary>The guardian's skill was used.</summary>
    public void UpdateGuardianTransform(
        eCharacterClassType _classType, eCharacterPostureType _poseType, int _guardianId, float _coolTime, float _duration) => Unbuilt.Tell();

    /// <summary>Shows the buttons of the player, or of what it has become.</summary>
    public void UseGuardianTransform(eCharacterClassType _classType, eCharacterPostureType _poseType, int _guardianId, bool _active) => Unbuilt.Tell();

    public void ChangeSkillButtons(List<Skill>? skills, eCharacterPostureType poseType, bool changeFx) => Unbuilt.Tell();
}
