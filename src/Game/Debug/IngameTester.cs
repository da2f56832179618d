/*
 * Drives testPlayerCharacter from buttons in the developers' menu, by animator triggers, skills,
 * buffs and direct calls on its Battle. OnStarted runs SetUp and hands OnDrawLogMenuGUI to the
 * menu's event, and OnDestroyed takes it back. The drawing methods pass the button's place and
 * position on by reference, so the order of the calls is the order of the buttons. Stun and Reset
 * share _stun, and the knock-back buttons keep their values in fields.
 */
using System.Collections;
using System.Drawing;
using Hash = Game.CharacterAnimatorHash;

namespace Game;

/// <summary>Adds buttons to the developers' menu with which one character acts, casts and suffers, here alone and without consequences.</summary>
public sealed partial class IngameTester : Component
{
    /// <summary>
    /// The number of skill buttons drawn, however many skills the character has.
    /// </summary>
    private const int Skills = 4;
    /// <summary>
    /// Serves both as the buff's end time and as the wait before its removal, which keeps the two
    /// in step.
    /// </summary>
    private const float StunSeconds = 10;

    /// <summary>
    /// The length of this list is where the direction wraps, and _testKnockBackDirection indexes
    /// it.
    /// </summary>
    private static readonly string[] s_directions = ["Back", "Left Back", "Left", "Left Forward", "Forward", "Right Forward", "Right", "Right Back"];

    public Commander? testPlayerCharacter;

    /// <summary>
    /// The character that SetUp handled last; a further call for the same one changes nothing.
    /// </summary>
    private Commander? _prevTestPlayerCharacter;
    /// <summary>
    /// Only the controller that SetUp added itself, so destroying it leaves alone what a character
    /// brought along.
    /// </summary>
    private PlayerController? _testPlayerContoller;
    /// <summary>
    /// The latest stun, kept so that Reset can end it before its time is over.
    /// </summary>
    private BuffInfo? _stun;
    private float _testKnockBackPower = 16, _testKnockBackUpPower = 16, _testKnockBackDamping = 10, _testKnockBackPowerTime, _testKnockBackDownTime;
    private int _testKnockBackDirection;

    public void OnDrawLogMenuGUI(ref RectangleF buttonRect, ref int buttonPosition)
    {
        // Without a living character no button is drawn. Below, each button is drawn and asked in
        // the same call, so its action runs at once when it is pressed.
        if (testPlayerCharacter.Live() is not { } player) return;
        if (Button(ref buttonRect, ref buttonPosition, "UI Idle\nPlayer")) Trigger(player, Hash.PeaceIdle);
        if (Button(ref buttonRect, ref buttonPosition, "UI Idle Event1\nPlayer")) Trigger(player, Hash.PeaceIdleEvent);
        if (player.GetComponent<PlayerControlInfo>() is not null) DrawSkills(player, ref buttonRect, ref buttonPosition);
        DrawKnockBack(ref buttonRect, ref buttonPosition);
        if (Button(ref buttonRect, ref buttonPosition, "Hit\nPlayer"))
        {
            // The kind of damage is set before the trigger, so that it is already in place when
            // the trigger fires.
            player.SetActingInteger(Hash.DamageTriggerIndex, Hash.NormalDamageIndex, sendToNetworkImmediately: false, isPassAuth: true);
            Trigger(player, Hash.Trigger_Damage);
        }
        if (Button(ref buttonRect, ref buttonPosition, "Hit On Action\nPlayer")) Trigger(player, Hash.HitOnAction);
        if (Button(ref buttonRect, ref buttonPosition, "Stun\nPlayer")) StartRoutine(Stun(player));
        if (Button(ref buttonRect, ref buttonPosition, "Die\nPlayer")) player.Battle.Die(-1);
        if (Button(ref buttonRect, ref buttonPosition, "Victory\nPlayer")) Trigger(player, Hash.Victory);
        if (Button(ref buttonRect, ref buttonPosition, "Reset\nPlayer")) Reset(player);
    }

    protected override void OnStarted()
    {
        SetUp();
        Global.LogManager.Setting.OnDrawExtraMenuGUI += OnDrawLogMenuGUI;
    }

    protected override void OnDestroyed()
    {
        // The LogManager or its setting may be gone already when this component is destroyed.
        if (Global.LogManager?.Setting.Live() is { } setting) setting.OnDrawExtraMenuGUI -= OnDrawLogMenuGUI;
    }

    /// <summary>Who came with a channel can do everything already; who merely stands in the scene is made ready.</summary>
    private void SetUp()
    {
        if (testPlayerCharacter == _prevTestPlayerCharacter) return;
        if (_testPlayerContoller.Live() is { } earlier) EngineObject.Destroy(earlier);
        // Noted before the next check, so a character that is left as it is also counts as
        // handled.
        _prevTestPlayerCharacter = testPlayerCharacter;
        // Goes on only for a living character without a peer; the rest below would repeat what the
        // others have.
        if (testPlayerCharacter.Live() is not { _peerInfo: null } character) return;
        CharacterInfoHelper.ApplyTableData(character);
        EnableAnimator(character);
        _testPlayerContoller = character.Owner.AddComponent<PlayerController>();
        // Enters the character as the enemy boss where a battle is managed; other levels skip
        // this.
        if (Level.Instance.Live()?.GetGameMgr<BattleGameManager>() is { } battle) battle.EnemyBossCharacter = character;
        Global.LogManager.IsShowingMenuButtons = true;
    }

    private static void DrawSkills(Commander player, ref RectangleF place, ref int position)
    {
        Button(ref place, ref position, "Melee Attack\nPlayer");
        Button(ref place, ref position, "Range Attack\nPlayer");
        // The button comes before the range check, so the menu keeps its shape: with two skills,
        // buttons 3 and 4 are drawn but do nothing.
        for (var i = 0; i < Skills; i++)
            if (Button(ref place, ref position, $"Skill {i + 1}\nPlayer") && i < player.Battle.skills.Count) player.Battle.UseSkill(player.Battle.skills[i]);
    }

    private void DrawKnockBack(ref RectangleF place, ref int position)
    {
        // Steps through the eight directions, and from index 7, Right Back, returns to 0, Back.
        if (Button(ref place, ref position, $"KnockBack Dir.\n{s_directions[_testKnockBackDirection]}"))
            _testKnockBackDirection = (_testKnockBackDirection + 1) % s_directions.Length;
        // From 16 the presses give 21, 26 and so on to 46; the next would be 51, above 50, so it
        // becomes 1 and climbs to 46 again.
        Turn(ref place, ref position, $"Power: {_testKnockBackPower:F0}", ref _testKnockBackPower, 5, 50, 1);
        Turn(ref place, ref position, $"Up Power: {_testKnockBackUpPower:F0}", ref _testKnockBackUpPower, 5, 50, 1);
        Turn(ref place, ref position, $"Damping: {_testKnockBackDamping:F0}", ref _testKnockBackDamping, 2, 30, 10);
        Turn(ref place, ref position, $"PowerTime: {_testKnockBackPowerTime:F0}", ref _testKnockBackPowerTime, 1, 5, 0);
        Turn(ref place, ref position, $"DownTime: {_testKnockBackDownTime:F1}", ref _testKnockBackDownTime, 0.5f, 3, 0);
    }

    /// <summary>A button that raises a value, and after the greatest begins anew.</summary>
    private static void Turn(ref RectangleF place, ref int position, string text, ref float value, float step, float greatest, float first)
    {
        // A sum that equals the greatest value is still taken: damping goes from 28 to 30, and
        // only then back to 10.
        if (Button(ref place, ref position, "KnockBack\n" + text)) value = value + step > greatest ? first : value + step;
    }

    /// <summary>As the first buff that stuns looks. No server knows of it, so it has to be ended here.</summary>
    private IEnumerator Stun(Commander player)
    {
        // Without a stunning buff in the table there is nothing to imitate, and the character
        // stays as it is.
        if (Array.Find(TBL.Buff.BuffInfo.Array_, static buff => buff.ActiveBuffType == eActiveBuffType.Stun) is not { } row) yield break;
        var info = BuffInfoHelper.Create(player, row.ID)!;
        (info.activeBuffInfo.type, info.endTime, _stun) = (eActiveBuffType.Stun, NetworkDevice.Now.AddSeconds(StunSeconds), info);
        player.Battle.AddBuff(info, isNew: true);
        yield return Wait.Seconds(StunSeconds);
        // The character can be destroyed during the wait. The local info is removed rather than
        // _stun, which a later press may have replaced.
        if (player.Live() is { } stunned) stunned.Battle.RemoveBuff(info);
    }

    private void Reset(Commander player)
    {
        // The stun goes first, then a dead character is revived, and only then is health filled.
        // The animator is enabled last, after the owner has been switched off and on.
        player.Battle.RemoveBuff(_stun);
        if (player.Battle.IsDeathState) player.Battle.Revive();
        player.Battle.HealthPoint = player.Battle.MaxHealthPoint;
        player.Owner.SetActive(false);
        player.Owner.SetActive(true);
        EnableAnimator(player);
    }

    private static void EnableAnimator(Commander player)
    {
        // Does nothing for a character that has no CharacterAnimation below it or no living
        // animator.
        if (player.GetComponentInChildren<CharacterAnimation>()?.BaseAnimator.Live() is { } animator) animator.Enabled = true;
    }

    private static void Trigger(Commander player, int trigger) => player.SetActingTrigger(trigger, isPassAuth: true);

    private static bool Button(ref RectangleF place, ref int position, string text) =>
        Gui.Button(Global.LogManager.GetNextButtonRect(ref place, ref position, forceMoveColumn: false), text);
}
