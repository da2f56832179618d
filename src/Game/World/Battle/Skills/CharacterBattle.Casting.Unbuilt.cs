namespace Game;

// Called with the server's yes.
public partial class CharacterBattle
{
    /// <param name="_startTime">The end of the cool-down.</param>
    public void UseDevelopSkill(Skill? _skill, int _skillFamilyID, DateTime _startTime) => Unbuilt.Tell();

    /// <param name="_startTime">The end of the cool-down.</param>
    public void UseCallSkill(Skill? _skill, int _nextSkill, int _skillSetID, int _skillLinkCount, DateTime _startTime) => Unbuilt.Tell();

    /// <param name="_startTime">When the charge began.</param>
    public void BeginChargingSkill(Skill? _skill, int _skillFamilyID, DateTime _startTime) => Unbuilt.Tell();

    public void EndChargingSkill(Skill? _skill, DateTime _coolTime, bool _success) => Unbuilt.Tell();

    public void BeginChannelingSkill(Skill? _skill, int _skillFamilyID, DateTime _startTime) => Unbuilt.Tell();

    public void EndChannelingSkill(Skill? _skill, int _skillFamilyID, DateTime _startTime) => Unbuilt.Tell();

    public void StopChanneling(Skill? skill) => Unbuilt.Tell();
}
