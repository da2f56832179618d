using System.Numerics;

namespace Game;

// Who fights somebody great by hand has to see what he does. After a leap aside he may stand behind the buttons or the list of quests:
// then the view turns to him, softly, and never while the player turns it himself or walks by what he sees.
public sealed partial class QXFollowCamera
{
    /// <summary>The part of the picture that nothing covers, from the bottom left, and the smaller one into which the view turns.</summary>
    private static readonly (Vector2 From, Vector2 To) s_free = (new(0.2f, 0.36f), new(0.7f, 0.92f)), s_middle = (new(0.34f, 0.44f), new(0.62f, 0.88f));

    private const float FightsWithin = 12;

    /// <summary>Who has turned the view himself wants to see it so for a while.</summary>
    private const float SecondsOfOwnView = 5;

    /// <summary>The most that a turn aims ahead at once, which keeps it from whirling, and how softly it begins and ends.</summary>
    private const float DegreesAhead = 45, OpponentTurnTime = 0.7f;

    private double _ownViewUntil, _fightsAtWallsUntil;
    private bool _turnsToOpponent;
    private float _opponentTurnSpeed;

    private void KeepOpponentInSight(float deltaTime)
    {
        if (_touchCamera is { OnTouch: true }) _ownViewUntil = Clock.GameTime + SecondsOfOwnView;
        if (GreatOpponent is not { } opponent || Clock.GameTime < _ownViewUntil || cameraMan.Camera is not { } camera || IsSteering)
        {
            (_turnsToOpponent, _opponentTurnSpeed) = (false, 0);
            return;
        }
        var (from, to) = _turnsToOpponent ? s_middle : s_free;
        _turnsToOpponent = !IsSeen(camera, opponent.GetPosition() + Vector3.UnitY, from, to);
        if (!_turnsToOpponent && MathF.Abs(_opponentTurnSpeed) < 1) return;
        var left = _turnsToOpponent ? Angles.Difference(_yAngle, GetYAngle(opponent.GetPosition() - _targetCommander!.GetPosition())) : 0;
        _yAngle = Angles.Circle(Damp.To(_yAngle, _yAngle + Math.Clamp(left, -DegreesAhead, DegreesAhead), ref _opponentTurnSpeed, OpponentTurnTime, deltaTime));
    }

    /// <summary>Who fights has to see his foes, and the ground that they mark. With his back to a wall he would look down on his own hat.</summary>
    private bool IsInFight()
    {
        if (_cutScene is null && _targetCommander && FoeOf(_targetCommander) is not null) _fightsAtWallsUntil = Clock.GameTime + SecondsBetweenOpponents;
        return Clock.GameTime < _fightsAtWallsUntil;
    }

    private Monster? GreatOpponent =>
        _cutScene is null && _targetCommander && ReferenceEquals(OwnPlayer.Current, _targetCommander) ? OpponentOf(_targetCommander) : null;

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

    private static bool IsSeen(Camera camera, Vector3 place, Vector2 from, Vector2 to)
    {
        var seen = camera.WorldToScreen(place);
        var (x, y) = (seen.X / camera.PixelWidth, seen.Y / camera.PixelHeight);
        return seen.Z > 0 && x > from.X && x < to.X && y > from.Y && y < to.Y;
    }
}
