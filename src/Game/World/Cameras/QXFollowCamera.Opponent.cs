using System.Numerics;

namespace Game;

// Whom somebody fights, and for how long: at walls the view then steps back, and what hides the opponent fades.
public sealed partial class QXFollowCamera
{
    private const float FightsWithin = 12;

    private double _fightsAtWallsUntil;

    /// <summary>Who fights has to see his foes, and the ground that they mark. With his back to a wall he would look down on his own hat.</summary>
    private bool IsInFight()
    {
        if (_cutScene is null && _targetCommander && FoeOf(_targetCommander) is not null) _fightsAtWallsUntil = Clock.GameTime + SecondsBetweenOpponents;
        return Clock.GameTime < _fightsAtWallsUntil;
    }

    /// <summary>
    /// The elite or boss that somebody aims at, if it is near, else the boss of the battle: who has just stood up, or strikes those who help
    /// the boss, has to see no less.
    /// </summary>
    public static Monster? OpponentOf(Commander somebody) =>
        IfNear(somebody.TargetCharacter, somebody) ?? IfNear(Level.Instance.Live()?.GetGameMgr<BattleGameManager>().Live()?.EnemyBossCharacter, somebody);

    /// <summary>Whoever near somebody is aimed at by him, or has a hold of him.</summary>
    public static Commander? FoeOf(Commander somebody) => OpponentOf(somebody) ?? (
        somebody.TargetCharacter is { Battle.IsDeathState: false } foe && Vector3.Distance(foe.GetPosition(), somebody.GetPosition()) < FightsWithin
            ? foe : somebody.Battle.FindHunter(FightsWithin));

    private static Monster? IfNear(Commander? opponent, Commander somebody) =>
        opponent is Monster { IsGreat: true, Battle.IsDeathState: false } great && great
        && Vector3.Distance(great.GetPosition(), somebody.GetPosition()) < FightsWithin ? great : null;

    private static bool IsSteering => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is { IsPressingMovingButtons: true };
}
