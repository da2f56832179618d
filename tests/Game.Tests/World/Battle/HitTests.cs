/*
 * Lets the character strike at crabs placed by hand and reads from `oldDamage` whom the blow
 * found. The constructor begins the world and keeps one attack, whose table rows `Set` swaps for
 * those a test needs. `Strike` sets the rows and then activates the attack, so volume and number
 * of targets have to be in place before it starts. The explosion test uses `Set` alone and drives
 * the collider itself.
 */
using System.Numerics;
using CharacterSystem;
using Protocol.Tests.Tables;
using TBL.Skill;

namespace Game.Tests.World.Battle;

/// <summary>Whom a blow finds, and what is told of it.</summary>
public sealed class HitTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001;

    private readonly global::Game.Attack _attack;

    public HitTests()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        _attack = Player.Battle.FindAttack("ACombo01")!;
    }

    /// <summary>Crabs stand ahead, to the right, behind and far ahead; the character looks along z.</summary>
    [Theory]
    [InlineData("ColliderType=Sphere WidthRatio=2.5 HeightRatio=2", 9, "ahead right behind")]
    [InlineData("ColliderType=Sphere WidthRatio=2.5 HeightRatio=2", 2, "ahead right")]
    [InlineData("ColliderType=Sphere WidthRatio=2.5 HeightRatio=2", 0, "")]
    [InlineData("ColliderType=Sphere WidthRatio=1.5 HeightRatio=2 OffsetDepthRatio=6", 9, "far")]
    [InlineData("ColliderType=Cone WidthRatio=2.5 HeightRatio=2 Angle=60", 9, "ahead")]
    [InlineData("ColliderType=Cone WidthRatio=2.5 HeightRatio=2 Angle=1", 9, "")]
    [InlineData("ColliderType=Box WidthRatio=1 HeightRatio=2 DepthRatio=8 OffsetDepthRatio=4 InheritTransform=true", 9, "ahead far")]
    [InlineData("ColliderType=Box WidthRatio=1 HeightRatio=2 DepthRatio=4 OffsetDepthRatio=2 InheritTransform=true DirectionAngle=90", 9, "right")]
    [InlineData("ColliderType=Donut WidthRatio=9", 9, "")]
    public void A_blow_hits_whom_its_volume_holds_up_to_its_number(string volume, int most, string expected)
    {
        // The rows can be checked against these places. A sphere of 2.5 around the character holds
        // the three crabs at distance 2 but not the one at 6. The box of depth 8, moved forward by
        // 4, covers z from 0 to 8 and so finds 2 and 6. At depth 4, moved by 2 and turned by 90
        // degrees, it finds the crab at x = 2.
        var crabs = new[] { ("ahead", new Vector3(0, 0, 2)), ("right", new Vector3(2, 0, 0)), ("behind", new Vector3(0, 0, -2)), ("far", new Vector3(0, 0, 6)) }
            .Select(crab => (Name: crab.Item1, Crab: Put(crab.Item2))).ToArray();
        Strike($"MaxHitTargetCount={most}", Rows.One<SimpleHit>(volume));
        // Names come out in the order of the array, not in that of the hits, so `expected` must
        // keep the order ahead, right, behind, far.
        Assert.Equal(expected, string.Join(' ', crabs.Where(crab => crab.Crab.Battle.oldDamage is not null).Select(crab => crab.Name)));
        Assert.Equal(expected.Length > 0, Player.Battle.HasAttackHitSucceeded);
    }

    [Fact]
    public void A_blow_for_one_hits_whom_it_is_meant_for()
    {
        var (behind, aimed) = (Put(new Vector3(0, 0, 6)), Put(new Vector3(0, 0, 3)));
        // Both crabs stand in the box, at z = 3 and z = 6, but there is room for one hit. The
        // target has to be set before the strike, since it decides who gets it.
        Player.SetTargetCharacter(aimed, lookAt: false, attachedFx: false);
        Strike("MaxHitTargetCount=1", Rows.One<SimpleHit>("ColliderType=Box WidthRatio=1 HeightRatio=2 DepthRatio=8 OffsetDepthRatio=4 InheritTransform=true"));
        Assert.Equal((true, false), (aimed.Battle.oldDamage is not null, behind.Battle.oldDamage is not null));
    }

    [Fact]
    public void Who_is_out_of_reach_for_everybody_is_told_of_no_more()
    {
        var combos = 0;
        Global.EventTriggerManager.AddListener(_ => combos++, QXEventTriggerType.PlayerChangeComboCount);
        var crab = Put(new Vector3(0, 0, 2));
        // Each shield turns one hindrance on or off by itself. It must be taken off again before
        // the next round, or the later rounds would prove nothing about their own shield, and the
        // last strike would miss.
        Action<bool>[] shields =
        [
            isOn => crab.Battle.IsInvincible = isOn,
            isOn =>
            {
                if (isOn) crab.Stat.stateRefCount.EnterState(CMState.IgnoreCollider, "");
                else crab.Stat.stateRefCount.ExitState(CMState.IgnoreCollider);
            },
            isOn => Global.IsInGame = !isOn,
        ];
        foreach (var shield in shields)
        {
            shield(true);
            StrikeAround();
            Assert.Equal((0, null), (combos, crab.Battle.oldDamage));
            shield(false);
        }
        // The very same blow now lands, which shows that the shields stopped it and not the
        // distance. The combo count of 1 also shows that none of the three earlier blows was
        // counted late.
        StrikeAround();
        Assert.Equal((1, _attack.Info.TableIDX), (combos, crab.Battle.oldDamage?.AttackID));
    }

    [Fact]
    public void Only_who_drives_the_attacker_tells_of_its_hits()
    {
        var crab = Put(new Vector3(0, 0, 2));
        Player.Stat.HasAuthority = false;
        StrikeAround();
        Assert.Null(crab.Battle.oldDamage);
    }

    [Fact]
    public void An_explosion_reaches_around_once_in_each_activation()
    {
        // With a radius of 3 the crabs at 2 and -2 are reached and the one at 9 is not.
        var crabs = new[] { Put(new Vector3(0, 0, 2)), Put(new Vector3(0, 0, -2)), Put(new Vector3(0, 0, 9)) };
        var collider = Player.Battle.FindBareHandAttackCollider("R_Hand")!;
        collider.explosionEffectResourcePath = "Effects/FX_Impact";
        collider.Initialize();
        Set("explosionRadius=3 MaxHitTargetCount=8", null);
        collider.CurrentAttack = _attack;
        collider.Enabled = true;
        var heard = new List<bool>();
        collider.beHittheTarget = heard.Add;
        collider.Explosion(isForceExplosion: false);
        Assert.Equal([true, true, false], crabs.Select(crab => crab.Battle.oldDamage is { explosionDamage: true }));

        collider.Explosion(isForceExplosion: true);
        collider.Deactivate();
        Player.Battle.ActivateExplosion("ACombo01");
        // Two explosions were reported in all, with a `false` between them: the forced one within
        // the same activation adds no `true` of its own, and `ActivateExplosion` after
        // `Deactivate` does.
        Assert.Equal([true, false, true, false], heard);
    }

    [Fact]
    public void What_is_not_told_by_the_server_leaves_health_alone_and_what_is_told_shows()
    {
        var crab = Put(new Vector3(0, 0, 2));
        Frames(20);
        StrikeAround();
        Assert.Equal(100, crab.Battle.HealthPoint.Value);
        crab.Battle.LocalDamage(Player, attackLayer: 1);
        Frames(4);
        // While the animator blends, the stroke is still the next state; afterwards it is the
        // current one. A next state with hash 0 means that no blend is under way.
        Assert.Equal(CharacterAnimatorHash.Trigger_Damage, crab.Anim!.BaseAnimator!.NextState() is { NameHash: not 0 } next ? next.NameHash : crab.Anim.BaseAnimator.CurrentState().NameHash);
        Frames(60);

        // Who strikes stands firm against strokes.
        crab.Battle.MotionLayer = 1;
        // The same call made the crab flinch before. Now its motion layer equals the attack layer
        // of 1, and the trigger must stay unset.
        crab.Battle.LocalDamage(Player, attackLayer: 1);
        Assert.False(crab.Anim.GetAnimatorBool(CharacterAnimatorHash.Trigger_Damage));
    }

    private void StrikeAround() => Strike("MaxHitTargetCount=8", Rows.One<SimpleHit>("ColliderType=Sphere WidthRatio=3 HeightRatio=2"));

    private void Strike(string row, SimpleHit volume)
    {
        Set(row, volume);
        _attack.ActivateAttack();
    }

    private void Set(string row, SimpleHit? volume)
    {
        _attack.Info._tblAttack = Rows.One<TBL.Skill.Attack>("triggerName=ACombo01 ColliderName=R_Hand " + row);
        // Derived from the row just set, so it has to come second. A radius of 3 makes an
        // explosion; a row without one leaves an ordinary attack.
        _attack.Info.IsExplosionAttack = _attack.Info._tblAttack.explosionRadius > 0;
        _attack.Info._tblSimpleHitCheck = volume;
    }

    private Monster Put(Vector3 place) => Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab, place));
}
