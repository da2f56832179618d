using MultiGame;

namespace Game;

public partial class AtpControlWidget
{
    public void InitGuardian(Player player, GuardianLastActiveInfo lastInfo, List<GuardianCoolTimeInfo>? cooltimeList) => Unbuilt.Tell();

    /// <summary>The guardian's skill was used.</summary>
    public void UpdateGuardianTransform(
        eCharacterClassType _classType, eCharacterPostureType _poseType, int _guardianId, float _coolTime, float _duration) => Unbuilt.Tell();

    /// <summary>Shows the buttons of the player, or of what it has become.</summary>
    public void UseGuardianTransform(eCharacterClassType _classType, eCharacterPostureType _poseType, int _guardianId, bool _active) => Unbuilt.Tell();

    /// <summary>The menu of all features lies over the page, or has gone.</summary>
    public void OnChangeVisibleQuickMenu(bool visible) => Unbuilt.Tell();
}
