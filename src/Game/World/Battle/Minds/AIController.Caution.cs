using Game;

namespace AI;

// Whoever hunts in the field by itself begins only what it is well enough for, as its player would, and does not go far for somebody great.
public sealed partial class AIController
{
    /// <summary>Parts of the health: from which on it provokes somebody great, from which on it provokes anybody, and up to which it rests before that.</summary>
    private const float FitForGreatOnes = 0.6f, Fit = 0.35f, Rested = 0.5f;
    private const float AtHisHeels = 15, BesideHim = 10;

    /// <summary>Whom a quest asks for is looked for farther away than others, who would only lead from it.</summary>
    private const float SightForQuests = 45, AllAround = 180;

    private bool _rests;

    /// <summary>It chooses whom to provoke. Quests and whoever has a hold of it leave no choice.</summary>
    private bool IsOnTheHunt => IsLocalPlayer && Ingame.WorldType == eWorldType.HuntingField && owner!.Battle.FindHunter(AtHisHeels) == null;

    private void FindPrey(float distance, float angle)
    {
        const int Resting = 40031290;
        if (owner!.PlayerController.Live() is { DefendsItself: true })
        {
            // Nobody is left to defend oneself from.
            owner.SetTargetCharacter(null, lookAt: false, attachedFx: false);
            return;
        }
        var battle = owner.Battle;
        var health = battle.MaxHealthPoint > 0 ? (float)battle.HealthPoint / battle.MaxHealthPoint : 1;
        var hasRested = _rests;
        _rests = health < (hasRested ? Rested : Fit);
        if (_rests && !hasRested) owner.TellWhyNot(Resting);
        var sightOfGreatOnes = health < FitForGreatOnes ? 0 : BesideHim;
        var found = _rests ? null : FindWanted() ?? battle.FindNewTarget(distance, angle, useRenderCull: false, useObstacle: false, sightOfGreatOnes);
        owner.SetTargetCharacter(found, lookAt: false, attachedFx: found != null);

        Commander? FindWanted() => Ingame.IsFightOfQuest
            && battle.FindNewTarget(SightForQuests, AllAround, useRenderCull: false, useObstacle: false, sightOfGreatOnes) is { } wanted
            && CharacterBattle.IsWantedByQuest(wanted.tableIDX) ? wanted : null;
    }
}
