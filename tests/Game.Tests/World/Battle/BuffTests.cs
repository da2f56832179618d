/*
 * Checks how the player's battle state takes up, merges and drops buffs: stat changes, a raised
 * health limit, and holds that take control of the character away. The constructor enters the
 * hunting field and gives the character the components for stun, freeze, chaos and taunt. The
 * tests then put buffs on through Battle.AddBuff, let frames pass where movement or animation has
 * to follow, and read the state back. Change builds a buff that alters a stat until an end time,
 * and Hold one whose active type restrains the character.
 */
using System.Numerics;
using MultiGame;

namespace Game.Tests.World.Battle;

public sealed class BuffTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001;
    private const int Stunned = 1, Frozen = 2, Confused = 3, Taunted = 5, Potion = 8, Salute = 504;

    public BuffTests()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        Player.AddQXComponent<QXCharActionCCStun>();
        Player.AddQXComponent<QXCharActionCCFreeze>();
        Player.AddQXComponent<QXCharActionCCChaos>();
        Player.AddQXComponent<QXCharActionCCTaunt>();
        Player.Battle.HealthPoint = 50;
    }

    private CharacterBattle Battle => Player.Battle;

    [Fact]
    public void A_buff_that_comes_again_lasts_longer_but_counts_once()
    {
        // Read before the first buff, so the test compares differences and does not depend on the
        // character's base speed.
        var speed = Player.Stat.MovingSpeedRatio;
        var first = Change(Salute, eStatType.Moving_Speed_Ratio, 0.5f, seconds: 5);
        first.maxStackCount = 2;
        // The first pass adds the five second buff, the other two a nine second one of the same
        // row. With a limit of two, three additions must give stackCount 2 and nine seconds left,
        // while the speed rises by 0.5 once and not by 1.0 or 1.5.
        for (var i = 0; i < 3; i++)
        {
            var again = Change(Salute, eStatType.Moving_Speed_Ratio, 0.5f, seconds: 9);
            again.maxStackCount = 2;
            Battle.AddBuff(i == 0 ? first : again, isNew: true);
        }
        // This one must leave no entry, as Assert.Single below passes only with a single buff in
        // the list.
        Battle.AddBuff(Change(Potion, eStatType.None, 1, seconds: 5), isNew: true);
        var (info, buff) = Assert.Single(Battle.BuffList);
        Assert.Equal((2, 9, speed + 0.5f), (buff.stackCount, MathF.Round(buff.remainTime), Player.Stat.MovingSpeedRatio));
        Assert.Equal(9, (info.endTime - NetworkDevice.Now).TotalSeconds, 0.5);

        // A newly built info is passed in, so the removal cannot rest on getting back the very
        // object that was added.
        Battle.RemoveBuff(Change(Salute, eStatType.Moving_Speed_Ratio, 0.5f, seconds: 0));
        Assert.Empty(Battle.BuffList);
        Assert.Equal(speed, Player.Stat.MovingSpeedRatio, 0.001f);
    }

    [Fact]
    public void Health_follows_its_maximum_when_a_buff_ends()
    {
        var max = Battle.MaxHealthPoint;
        Battle.AddBuff(Change(Potion, eStatType.Max_Hp, 100, seconds: 5), isNew: true);
        // Health is filled to the raised limit, so the end of the buff has to cut it by 100 to the
        // old maximum.
        Battle.HealthPoint = max + 100;
        Battle.RemoveBuff(Potion);
        Assert.Equal((int)max, (int)Battle.HealthPoint);
    }

    [Fact]
    public void The_strongest_hold_decides_and_the_next_one_takes_over()
    {
        Hold(Stunned, eActiveBuffType.Stun);
        Assert.True(Battle.IsStunState && !Battle.IsEnableMove());
        // Both holds are on now, yet IsStunState must turn false: the freeze outranks the stun
        // without removing it.
        Hold(Frozen, eActiveBuffType.Freezing);
        Assert.True(Battle.IsFreezingState && !Battle.IsStunState);
        Frames(2);
        Assert.Equal(0, Player.AnimatorSpeed);

        // As the server tells it.
        Level.BaseGameMgr!.OnNetActiveBuffState(Player.NetworkSceneId, new ActiveBuff { buffId = Frozen, endTime = DateTime.MinValue });
        // The end time in the past has ended the freeze, and the stun that was still there holds
        // again.
        Assert.True(Battle.IsStunState && !Battle.IsFreezingState);
        Battle.RemoveBuff(Stunned);
        Frames(2);
        Assert.True(Battle.IsEnableMove() && Player.AnimatorSpeed > 0);
    }

    [Fact]
    public void The_confused_run_from_who_confused_them()
    {
        var crab = Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab, new Vector3(-3, 0, 0)));
        Hold(Confused, eActiveBuffType.Chaos, crab);
        // The crab stands on the negative side of X, so running away from it means a growing X.
        Frames(60);
        Assert.True(Player.TF.Position.X > 1, $"The character came to {Player.TF.Position}.");
        Battle.RemoveBuff(Confused);
        Frames(2);
        var place = Player.TF.Position;
        Frames(30);
        Assert.Equal(place.X, Player.TF.Position.X, 0.05f);
    }

    [Fact]
    public void The_provoked_go_to_who_provoked_them_and_strike()
    {
        // The crab stands nine units off, so the character has to walk first: no strike after ten
        // frames, but one after 170 more.
        var (crab, other) = (Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab, new Vector3(9, 0, 0))), Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab)));
        Player.SetTargetCharacter(other, lookAt: false, attachedFx: true);
        Hold(Taunted, eActiveBuffType.Taunt, crab);
        Assert.Same(crab, Player.TargetCharacter);
        Frames(10);
        Assert.False(Player.Anim!.GetAnimatorBool(CharacterAnimatorHash.MeleeAttack));
        Frames(170);
        Assert.True(Player.Anim.GetAnimatorBool(CharacterAnimatorHash.MeleeAttack), $"The character only came to {Player.TF.Position}.");
        Battle.RemoveBuff(Taunted);
        // The end of the taunt gives back the target chosen before it, together with its mark on
        // the ground, and stops the strike.
        Assert.Same(other, Player.TargetCharacter);
        Assert.NotEmpty(other.Owner.GetComponentsInChildren<QXProjectorDecal>());
        Assert.False(Player.Anim.GetAnimatorBool(CharacterAnimatorHash.MeleeAttack));
    }

    /// <summary>
    /// The caster matters for chaos, which runs from it, and for taunt, which goes to it. Stun and
    /// freeze do without one.
    /// </summary>
    private void Hold(int row, eActiveBuffType type, Commander? caster = null)
    {
        var info = BuffInfoHelper.Create(Player, row)!;
        (info.activeBuffInfo, info.caster) = (new ActiveBuffInfo { type = type }, caster);
        Battle.AddBuff(info, isNew: true);
    }

    private BuffInfo Change(int row, eStatType stat, float value, float seconds)
    {
        var info = BuffInfoHelper.Create(Player, row)!;
        info.statInfos.Add(new StatInfo { type = stat, value = value });
        info.endTime = NetworkDevice.Now.AddSeconds(seconds);
        return info;
    }
}
