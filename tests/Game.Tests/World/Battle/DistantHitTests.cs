/*
 * Activates attacks by name for three character classes and checks which crabs they reach. Begin
 * chooses the class, Put sets the crabs out, and Frames gives the missile, the falling blow or the
 * whirl time to work. A crab's oldDamage stays null until it is hit and then names the attack by
 * its AttackID. The tests also check that the spawned objects are inactive in the end and that no
 * error was logged.
 */
using System.Numerics;

namespace Game.Tests.World.Battle;

/// <summary>Attacks that hit away from the attacker: missiles, what falls from above, what stays a while.</summary>
public sealed class DistantHitTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001;

    [Fact]
    public void A_missile_follows_its_target_and_hits_it_alone()
    {
        Begin(eWorldType.HuntingField, SaltFlats, eCharacterClassType.Quenlor);
        // The second crab stands halfway, 1.5 units beside the path, and must be passed by.
        var (aimed, beside) = (Put(0, 10), Put(1.5f, 5));
        Player.targetCharacter = aimed;
        Player.Battle.ActivateAttack("Skill05");
        var arrow = Scenes.FindComponents<Projectile>().Single();
        Frames(5);
        Assert.Null(aimed.Battle.oldDamage);
        // The target steps aside while the missile is in the air, so a straight flight would no
        // longer lead to it.
        aimed.Transform.Position += new Vector3(2, 0, 0);
        Frames(40);
        Assert.Equal(205, aimed.Battle.oldDamage?.AttackID);
        Assert.Null(beside.Battle.oldDamage);
        Assert.False(arrow.Owner.Active);
        AssertQuiet();
    }

    [Fact]
    public void Without_a_target_within_reach_a_missile_flies_ahead_and_is_gone()
    {
        Begin(eWorldType.HuntingField, SaltFlats, eCharacterClassType.Quenlor);
        // Thirty units are out of reach, so the missile must fly ahead and end without a hit,
        // although a target is set.
        var far = Put(0, 30);
        Player.targetCharacter = far;
        Player.Battle.ActivateAttack("Skill05");
        var arrow = Scenes.FindComponents<Projectile>().Single();
        Frames(10);
        Assert.True(arrow.Owner.Active);
        Assert.InRange(arrow.Transform.Position.Z, 3, 16);
        Frames(80);
        Assert.Equal((false, null), (arrow.Owner.Active, far.Battle.oldDamage));
        AssertQuiet();
    }

    [Fact]
    public void What_falls_hits_everybody_near_the_chosen_ones()
    {
        Begin(eWorldType.HuntingField, SaltFlats, eCharacterClassType.Nimsa);
        // One crab stands 1.2 units beside the chosen one and is hit with it. The third is nearer
        // to the player but six units from the chosen one, and is spared.
        var (chosen, near, far) = (Put(0, 9), Put(1.2f, 9), Put(0, 3));
        var skill = new Skill();
        skill.Info.TableIDX = 402;
        Player.Battle.SetTargetCharacter(skill, [chosen]);
        Frames(30);
        // Choosing a target does no harm by itself, even after 30 frames. The blow comes with the
        // activation.
        Assert.Null(chosen.Battle.oldDamage);
        Player.Battle.ActivateAttack("Skill02");
        Assert.Equal((402, 402, null), (chosen.Battle.oldDamage?.AttackID, near.Battle.oldDamage?.AttackID, far.Battle.oldDamage?.AttackID));
        Frames(120);
        Assert.DoesNotContain(Scenes.FindComponents<TargetGroundCollider>(), collider => collider.Owner.Active);
        AssertQuiet();
    }

    [Fact]
    public void A_whirl_stays_for_its_time_and_hits_once_who_comes_into_it()
    {
        Begin(eWorldType.HuntingField, SaltFlats, eCharacterClassType.Kesso);
        var (inside, late, hits) = (Put(0, 2), Put(0, 12), 0);
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.PlayerChangeComboCount, _ => hits++);
        Player.Battle.ActivateAttack("Skill05");
        Frames(10);
        Assert.Equal((605, null), (inside.Battle.oldDamage?.AttackID, late.Battle.oldDamage?.AttackID));
        // Brought into the whirl after it has begun, now behind the player, to show that it also
        // hits who comes later.
        late.Transform.Position = new Vector3(0, 0, -2);
        Frames(10);
        Assert.Equal(605, late.Battle.oldDamage?.AttackID);
        Frames(360);
        // Two crabs give two hits, though both stayed inside for many frames: the whirl must not
        // strike the same one again.
        Assert.Equal(2, hits);
        Assert.DoesNotContain(Scenes.FindComponents<CycleHitObject>(), whirl => whirl.Owner.Active);
        AssertQuiet();
    }

    /// <summary>
    /// The first number goes to the side along X and the second ahead along Z, so Put(1.5f, 5)
    /// stands at (1.5, 0, 5).
    /// </summary>
    private Monster Put(float aside, float ahead) => Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab, new Vector3(aside, 0, ahead)));

    private void AssertQuiet() => Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
}
