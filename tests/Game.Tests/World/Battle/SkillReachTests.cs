/*
 * Presses the skill keys of six classes against a crab that stands ahead, beside or behind, and
 * expects the skill's own attack to land. Enter sets the channel and fills the skill list before
 * the world begins, then ties the controller to the opened HUD. The test walks through the slots
 * with a new crab for each one, and gathers the misses so that one failure names them all.
 */
using System.Numerics;
using DB.game;

namespace Game.Tests.World.Battle;

/// <summary>Skills that the player presses strike whom the ring marks, on whichever side he stands.</summary>
public sealed class SkillReachTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001;

    private static readonly Key[] s_keys = [Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit5];

    public static TheoryData<eCharacterClassType, float, float> Places
    {
        get
        {
            var places = new TheoryData<eCharacterClassType, float, float>();
            foreach (var type in (eCharacterClassType[])[eCharacterClassType.Varnoth, eCharacterClassType.Quenlor, eCharacterClassType.Ashvel, eCharacterClassType.Nimsa, eCharacterClassType.Tovira, eCharacterClassType.Kesso])
                foreach (var (away, degrees) in (ReadOnlySpan<(float, float)>)[(3, 0), (3, 90), (3, 180)]) places.Add(type, away, degrees);
            return places;
        }
    }

    [Theory]
    [MemberData(nameof(Places))]
    public void Every_skill_strikes_whom_the_ring_marks(eCharacterClassType type, float away, float degrees)
    {
        var channel = Enter(type);
        var missed = new List<string>();
        for (var slot = 0; slot < s_keys.Length; slot++)
        {
            // Empty slots and skills whose attack has no power above zero are passed over, as no
            // damage could be awaited from them.
            if (Controller.Skills.ElementAtOrDefault(slot) is not { Attack.Info._tblAttack: { attackPowerRatio: > 0 } } skill) continue;
            Player.SetPosition(Vector3.Zero);
            skill.AddStackPoint(3);
            channel.Reached = skill.Info.TableIDX;
            // The place is reckoned from the player's own facing, which may have changed in an
            // earlier slot: 0 degrees gives (0, 0, 3), 90 gives (3, 0, 0) and 180 gives (0, 0,
            // -3), up to rounding, before the turn.
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            var crab = Put(Vector3.Transform(new Vector3(sin * away, 0, cos * away), Player.TF.WorldRotation));
            Frames(5);
            Player.SetTargetCharacter(crab, lookAt: false, attachedFx: false);
            Hold(s_keys[slot], skill.IsHeldKind ? 260 : 4);
            for (var i = 0; i < 240 && crab.Battle.oldDamage is null; i++) Frames(1);
            // A crab without damage yields null here, which differs from any number, so no hit
            // counts as a miss just as a hit by another attack does.
            if (crab.Battle.oldDamage?.AttackID != skill.Attack.Info.TableIDX) missed.Add($"{skill.Info.TableIDX} {Vector3.Distance(Player.TF.Position, crab.TF.Position):0.0}");
            Frames(120);
            crab.OnDeath();
            Frames(5);
        }
        Assert.Empty(missed);
    }

    private PlayerController Controller => Player.PlayerController!;

    private SkillChannel Enter(eCharacterClassType type)
    {
        var channel = new SkillChannel();
        Await(Global.NetworkDevice.SetGameChannelRoomPrx(channel, localServer: true));
        var own = Global.DataManager.GameDataTable;
        own.skillList.Clear();
        // Whole-number division drops the last two digits of the class value: a value of 10000
        // would give the skills 101 to 105.
        for (var i = 1; i <= 5; i++) own.skillList.Add(new t_skill_info { id = (int)type / 100 + i, level = 1 });
        Begin(eWorldType.HuntingField, SaltFlats, type);
        Level.BaseGameMgr!.IsChannelLoadingComplete = true;
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        // The widget belongs to the HUD, so the HUD must be open before the controller can take
        // it; the skill set is made up after that.
        Controller.IngameControl = Global.UIManager.hud!.GetIngameControlWidget();
        Controller.InitializeSkillset(Player.characterPosture, changeFx: false);
        Frames(60);
        return channel;
    }

    private Monster Put(Vector3 place) => Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab, place));
}
