/*
 * Puts a player through a fixed round of throws and buffs with a monster as their source. Build
 * enters both and gives the player a Sufferer that knows the monster as Crab. Sufferer.OnFrame
 * then takes the next row of s_pains every three seconds, ends the buff of the row before, and
 * passes the new one to Hold or Throw. After eight rows, or 24 seconds, the round starts again.
 */
using System.Numerics;
using Engine;
using Gallery.Bodies;
using Gallery.Physics;
using Game;
using Game.Tests.World.Commanders;
using Maths;
using MultiGame;

namespace Gallery.World;

[Exhibit("sufferings", "What others do to a character, one after the other: thrown back, down, up and nearer, stunned, frozen, confused, provoked")]
internal static class Sufferings
{
    private const int TideCrab = 2001;

    public static void Build(Stage stage)
    {
        stage.Camera.Owner.AddComponent<QXCameraMan>();
        Troupe.Gather();
        Townsfolk.Finish(Meadow.ReadTables());
        var meadow = new Meadow(eWorldType.HuntingField);
        MotorCourse.Solid(new(0, -0.5f, 0), new(60, 1, 60), new Color(0.5f, 0.62f, 0.4f), new Material("Lit"), Vector3.Zero, (int)eObjectLayer.Ground);
        var own = meadow.EnterOwn(eCharacterClassType.Varnoth);
        // Crab is set after the component exists; the first use comes in OnFrame, after a wait of
        // one second.
        own.Owner.AddComponent<Sufferer>().Crab = meadow.Enter<Monster>(meadow.MonsterOf(TideCrab, new Vector3(0, 0, 3), 180));
    }
}

/// <summary>Bears it all, each thing for as long as it takes.</summary>
internal sealed partial class Sufferer : Component
{
    private const float SecondsEach = 3;

    /// <summary>
    /// Each row is either a throw or a buff. A Buff of 0 marks a throw; otherwise it is the table
    /// row that Hold uses, and Throw stays at its default.
    /// </summary>
    private static readonly (eKnockBackMotionType Throw, int Buff, eActiveBuffType Hold)[] s_pains =
    [
        (eKnockBackMotionType.KnockBack, 0, default), (eKnockBackMotionType.KnockDown, 0, default), (eKnockBackMotionType.AirBorne, 0, default),
        (eKnockBackMotionType.Pulling, 0, default), (default, 1, eActiveBuffType.Stun), (default, 2, eActiveBuffType.Freezing),
        (default, 3, eActiveBuffType.Chaos), (default, 5, eActiveBuffType.Taunt),
    ];

    private Player _player = null!;
    private int _next;
    private float _wait = 1;

    public Monster Crab { get; set; } = null!;

    protected override void OnStarted()
    {
        _player = GetComponent<Player>()!;
        _player.Battle.HealthPoint = _player.Battle.MaxHealthPoint;
    }

    protected override void OnFrame()
    {
        if ((_wait -= Clock.Delta) > 0) return;
        _wait = SecondsEach;
        // Adding the length before the remainder keeps the index from going below zero: for _next
        // = 0 the row before is 7. On the first turn that row's buff has not been given yet.
        var (before, now) = (s_pains[(_next + s_pains.Length - 1) % s_pains.Length], s_pains[_next]);
        _next = (_next + 1) % s_pains.Length;
        // Comes before the new row starts, so that one hold does not reach into the next.
        _player.Battle.RemoveBuff(before.Buff);
        if (now.Buff > 0) Hold(now.Buff, now.Hold);
        else Throw(now.Throw);
    }

    /// <summary>
    /// The table row supplies the buff's data, while the caster and the active type are set here,
    /// so the effect is the one named in s_pains.
    /// </summary>
    private void Hold(int row, eActiveBuffType type)
    {
        var info = BuffInfoHelper.Create(_player, row)!;
        (info.caster, info.activeBuffInfo) = (Crab, new ActiveBuffInfo { type = type });
        _player.Battle.AddBuff(info, isNew: true);
    }

    private void Throw(eKnockBackMotionType type)
    {
        // Level direction from the monster to the player; height is dropped so that a difference
        // in ground does not tilt the throw. With the player at the origin and the monster at z =
        // 3 it is (0, 0, -1), so a pull moves at +6 along z, towards the monster, and other throws
        // at -5.
        var away = ((_player.TF.Position - Crab.TF.Position) with { Y = 0 }).Unit();
        var isPull = type == eKnockBackMotionType.Pulling;
        _player.Battle.KnockBack(Crab, new KnockBackData
        {
            knockBackMotionType = type,
            knockBackVelocity = isPull ? away * -6 : away * 5,
            knockBackPowerTimeRemain = isPull ? 0 : 0.2f,
            knockBackDamping = 12,
            YAcc = type == eKnockBackMotionType.AirBorne ? 17 : 0,
        });
    }
}
