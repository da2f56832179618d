namespace Game;

public partial class CharacterBattle
{
    public Commander? FindNewTarget(float maxDistance, float maxAngle, bool useRenderCull, bool useObstacle) => Unbuilt.Answer<Commander?>(null);

    public void FindTarget(float maxDistance, float maxAngle, bool useRenderCull, bool useObstacle) => Unbuilt.Tell();

    public void SwitchTarget(float maxDistance, bool useLineCast, bool orderByPlayer) => Unbuilt.Tell();
}
