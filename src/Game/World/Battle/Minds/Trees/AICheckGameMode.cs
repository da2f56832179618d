using Game;

namespace AI;

/// <summary>Whether the character is in such a world.</summary>
[Authored]
public sealed partial class AICheckGameMode : BehaviorCondition
{
    public eWorldType worldType;

    public override BehaviorStatus OnUpdate() => Answer(Global.GameManager.IngameSetting.WorldType == worldType);
}
