namespace AI;

/// <summary>Looks for a target from where the character is fixed.</summary>
[Authored]
public sealed partial class AIFindTargetForFixture : BehaviorTask
{
    public float _validMaxDistance = float.MinValue;
    public float _validMaxAngel;
}
