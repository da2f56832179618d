/*
 * Answers these targeting calls with Unbuilt.Tell alone: the arguments go unread and no target is
 * set here.
 */
namespace Game;

public partial class CharacterBattle
{
    public void FindTarget(float maxDistance, float maxAngle, bool useRenderCull, bool useObstacle) => Unbuilt.Tell();

    public void FindTarget_Mercenary() => Unbuilt.Tell();

    public void SwitchTarget(float maxDistance, bool useLineCast, bool orderByPlayer) => Unbuilt.Tell();
}
