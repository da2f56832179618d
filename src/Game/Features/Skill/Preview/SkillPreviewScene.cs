/*
 * Plays one skill in a loop on a stage of its own. Initialize places the figure and the dummy,
 * stores skill and level, and starts Cast. Each turn of Cast puts both bodies back on their nodes,
 * looks up the trigger for the stored level and waits for one movement routine: Strike, Charge or
 * Channel. These only drive the animator; the blows come from _blows, which listens to the
 * figure's animation events and runs the callbacks in Targets.
 */
using System.Collections;
using DB;
using MultiGame;
using TBL.PlayerCreateTable;
using PlayerClass = TBL.PlayerTable.Character;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

/// <summary>
/// A small stage far below the world. A figure with the player's face, in the finest clothes of its class, casts a skill there at a straw dummy,
/// again and again. Cameras of its own draw it over the world, or as a picture.
/// </summary>
public sealed partial class SkillPreviewScene : Component
{
    /// <summary>
    /// FinestOutfit is an index from 0, so it takes the third entry of the weapon and body lists,
    /// and both must have at least three.
    /// </summary>
    private const int Dummy = 3020010, FinestOutfit = 2;
    private const float Pause = 0.3f, ChargeSeconds = 2, ChannelSeconds = 2.5f;

    [Authored] private Transform nearActorNode = null!;
    [Authored] private Transform farActorNode = null!;
    [Authored] private Transform nearTargetNode = null!;
    [Authored] private Transform farTargetNode = null!;

    [Authored] private Camera _camera = null!;
    [Authored] private Camera _closeUp = null!;

    /// <summary>What the figure's movements do to the dummy.</summary>
    [Authored] private StagedBlows _blows = null!;

    private ActorObject? _caster;
    private ActorObject? _target;
    /// <summary>
    /// Skill and level are read anew at each turn of Cast, so a change needs no restart and leaves
    /// the running movement alone.
    /// </summary>
    private int _skill;
    private int _level;

    private static eCharacterClassType Class => RecordHost.Player.class_type;

    /// <summary>Who fights at arm's length stands near the dummy.</summary>
    private static bool IsNear => Class is eCharacterClassType.Varnoth or eCharacterClassType.Tovira or eCharacterClassType.Kesso;

    public void Initialize(int skill, int level)
    {
        Owner.SetActive(true);
        // The actors must stand before Cast starts, because its loop ends as soon as it finds no
        // caster.
        CreateActors();
        ChangeSkill(skill, level);
        StartRoutine(Cast());
    }

    /// <summary>From the next cast on.</summary>
    public void ChangeSkill(int skill, int level) => (_skill, _level) = (skill, level);

    /// <param name="picture">None to fill the screen.</param>
    public void ShowOn(RenderTexture? picture)
    {
        _closeUp.Target = picture;
        _closeUp.Owner.SetActive(picture);
        _camera.Owner.SetActive(picture == null);
    }

    /// <summary>Clears the stage and gives it back.</summary>
    public void Destroy()
    {
        if (!Owner.ActiveSelf) return;
        // The routines stop first, so that Cast does not go on with bodies that are about to be
        // destroyed.
        StopAllRoutines();
        // Has to run while the figure still exists, since it takes the event handlers off it.
        _blows.End();
        // End leaves the targets in place, and their keys are bodies destroyed below.
        _blows.Targets.Clear();
        _closeUp.Target = null;
        foreach (var actor in (ReadOnlySpan<ActorObject?>)[_caster, _target])
            if (actor) Global.ObjectManager.Destroy(actor, true);
        (_caster, _target) = (null, null);
        Owner.EnsureComponent<RecycleObject>().Destroy(false);
    }

    private void CreateActors()
    {
        // Without a row for the class nobody enters, and Cast ends at once.
        if (Array.Find(PlayerClass.Array_, static row => row.ClassType == Class) is not { } row) return;
        var outfit = Array.Find(EquipView.Array_, static row => row.ClassType == Class);
        var look = new CharacterAppearanceInfo(
            Class, outfit is null ? [] : [outfit.Weapon_ItemID[FinestOutfit], outfit.Body_ItemID[FinestOutfit]], null, RecordHost.Player.customizing);
        _caster = StageActor.Enter(row.Resource_Path_ID, eObjectType.PLAYER, look, IsNear ? nearActorNode : farActorNode);
        if (Utility.GetCommanderPath(eObjectType.MONSTER, Dummy) is { } dummy)
            _target = StageActor.Enter(dummy.Path_ID, eObjectType.MONSTER, null, IsNear ? nearTargetNode : farTargetNode);
        // The callback is what a hit does here: the dummy only plays its damage movement and loses
        // nothing.
        if (_target) _blows.Targets.Add(_target, () => _target._animationModule.SetAnimatorTrigger(CharacterAnimatorHash.Trigger_Damage));
        if (_caster) _blows.Begin(_caster, Class);
    }

    private IEnumerator Cast()
    {
        while (_caster)
        {
            yield return Wait.Seconds(Pause);
            if (_caster == null || _target == null) yield break;
            StageActor.Return(_caster);
            StageActor.Return(_target);
            _blows.Cast = TBL.Skill.SkillInfo.Map_.GetValueOrDefault(TriggerOf(_skill, _level));
            // A level without a row gives trigger 0, and a trigger without a skill row gives no
            // cast. The pause at the top of the loop keeps these empty turns from running without
            // a wait.
            if (_blows.Cast is null) continue;
            yield return SkillRow.Map_.GetValueOrDefault(_skill)?.SkillUseType switch
            {
                eSkillUseType.Charging or eSkillUseType.ChargingStack => StartRoutine(Charge(_caster._animationModule)),
                eSkillUseType.Channeling => StartRoutine(Channel(_caster._animationModule)),
                _ => StartRoutine(Strike(_caster._animationModule)),
            };
        }
    }

    /// <summary>
    /// The first wait gives the animator time to enter the skill's state; read earlier, the length
    /// could be that of the state before. A movement of 1.2 s thus takes 1.5 s, plus the pause
    /// before the next cast.
    /// </summary>
    private IEnumerator Strike(CharacterAnimation body)
    {
        Begin(body);
        yield return Wait.Seconds(Pause);
        yield return Wait.Seconds(body && body.BaseAnimator ? body.BaseAnimator.CurrentState().Length : 0);
    }

    /// <summary>
    /// The Skill trigger fires twice: once with the flag set to hold the charge for 2 s, then again
    /// in Strike to release it. The body may be gone after the wait, hence the check.
    /// </summary>
    private IEnumerator Charge(CharacterAnimation body)
    {
        body.SetAnimatorBool(CharacterAnimatorHash.Charging, true);
        body.SetAnimatorTrigger(CharacterAnimatorHash.Skill);
        yield return Wait.Seconds(ChargeSeconds);
        if (body == null) yield break;
        body.SetAnimatorBool(CharacterAnimatorHash.Charging, false);
        yield return StartRoutine(Strike(body));
    }

    /// <summary>
    /// The flag is set before the trigger, so that it already holds when the animator reacts, and
    /// is cleared after 2.5 s to let the movement end.
    /// </summary>
    private IEnumerator Channel(CharacterAnimation body)
    {
        body.SetAnimatorBool(CharacterAnimatorHash.Channeling, true);
        Begin(body);
        yield return Wait.Seconds(ChannelSeconds);
        if (body) body.SetAnimatorBool(CharacterAnimatorHash.Channeling, false);
        yield return Wait.Seconds(Pause);
    }

    /// <summary>
    /// Joins the digits of the trigger name into the animator's index: "Skill01" gives "01" and so
    /// 1, and a name without digits gives 0. Needs a cast, which the loop has checked before.
    /// </summary>
    private void Begin(CharacterAnimation body)
    {
        var digits = string.Concat(_blows.Cast!.triggerName.Where(char.IsAsciiDigit));
        body.SetAnimatorInteger(CharacterAnimatorHash.SkillTriggerIndex, digits.Length > 0 ? int.Parse(digits) : 0);
        body.SetAnimatorTrigger(CharacterAnimatorHash.Skill);
    }

    private static int TriggerOf(int skill, int level) =>
        Array.Find(TBL.PlayerSkillLevel.Info.Array_, row => row.PlayerSkillID == skill && row.Level == level)?.TriggerSkillID ?? 0;
}
