/*
 * Turns the events stored in animation tables into actions on this character: attacks, camera
 * effects, hiding, vibration and footsteps. Each entry point takes one kind of event, asks
 * CheckAniEvent whether it applies now, and finds a handler by name in the shared table for that
 * kind; vibration, the one whole-number event, is handled in place. Events with an argument first
 * pass through Split, which parts the name from the text behind the comma. A name that its table
 * lacks is passed over in silence. InvokeEvent stands apart: it takes plain text and uses neither
 * the tables nor CheckAniEvent.
 */
using System.Numerics;
using MultiGame;
using TBL.PathInfoTable;

namespace Game;

// What the animations let happen, by the names that stand in their event tables.
public partial class Commander
{
    /// <summary>Metres from where one listens. Others' steps further away only take places from what matters.</summary>
    private const float FarthestStep = 24;

    /// <summary>
    /// The handlers capture nothing and get the character as a parameter, so one table serves all
    /// characters. Keys are matched exactly, including case, and have to stay as the animation data
    /// spells them.
    /// </summary>
    private static readonly Dictionary<string, Action<Commander>> s_plainEvents = new()
    {
        ["UpdateAttackDirection"] = static self =>
        {
            Log.Warning("UpdateAttackDirection 서버 동기화 문제로 사라짐.");
            self.Battle.UpdateAttackDirection();
        },
        ["RemoveCharacterUI"] = static self => self.DestroyHpGaugeUI(),
        ["FootStep"] = static self => self.OnFootStep(),
    };

    private static readonly Dictionary<string, Action<Commander, float>> s_numberEvents = new()
    {
        ["Slomo"] = static (self, speed) => self.OnSlomo(speed),
        ["SetHide"] = static (self, seconds) => self.OnHide(seconds),
        ["SetTimeStopOthers"] = static (_, _) => Log.Error("SetProvokeRotatingTime 사라짐."),
        ["SetProvokeRotatingTime"] = static (_, _) => Log.Error("SetProvokeRotatingTime 사라짐."),
        ["SetForceRotatingToTargetRemainTime"] = static (_, _) => Log.Error("SetForceRotatingToTargetRemainTime 사라짐."),
    };

    /// <summary>
    /// The argument is all the text behind the first comma, further commas included, so a handler
    /// that needs several values has to take them apart itself.
    /// </summary>
    private static readonly Dictionary<string, Action<Commander, string>> s_textEvents = new()
    {
        ["SlowTime"] = static (self, argument) => self.OnSlowTime(argument),
        ["CameraShakeTimePower"] = static (self, argument) => self.OnCameraShakeTimePower(argument),
        ["CameraZoomTime"] = static (self, argument) => self.OnCameraZoomTimeAndKeep(argument),
        ["CameraFocusTarget"] = static (self, argument) => self.OnCameraFocusTarget(argument),
        ["FocusAnchor"] = static (self, argument) => self.OnFocusAnchor(argument),
        ["BossCameraDist"] = static (self, argument) => self.OnBossCameraDistance(argument),
        ["RadialBlurEffect"] = static (self, argument) => self.OnRadialBlurEffect(argument),
        ["MotionBlur"] = static (self, argument) => self.OnMotionBlur(argument),
        ["LightEffect"] = static (self, argument) => self.OnLightEffect(argument),
        ["DarkEffect"] = static (self, argument) => self.OnDarkEffect(argument),
        ["FindAttackTargets"] = static (self, trigger) => self.Battle.FindAttackTargets(trigger),
        ["ActivateAttack"] = static (self, trigger) => self.Battle.ActivateAttack(trigger),
        ["ActivateBorrowedAttack"] = static (self, trigger) =>
        {
            if (self.GetTransformState()) self.Battle.ActivateAttack(trigger);
        },
        ["ActivateExplosion"] = static (self, trigger) => self.Battle.ActivateExplosion(trigger),
        ["ActivateGroundExplosion"] = static (self, trigger) => self.Battle.ActivateExplosion(trigger),
        ["ActivateSkill"] = static (self, trigger) => self.Battle.ActivateSkill(trigger),
    };

    /// <summary>Whether an event applies to this character now.</summary>
    public bool CheckAniEvent(AniEvent aniEvent)
    {
        // An event with a skill ID above 0 belongs to that skill alone; with no skill running the
        // comparison is against null, which also refuses it. An ID of 0 or less fits whatever is
        // running.
        if (aniEvent.skillID > 0 && Battle.currentSkill?.Info._tblSkill?.Skill_ID != aniEvent.skillID) return false;
        // Only GuardianEnchantMax is tested here, and only a Player can meet it; an event with
        // another condition passes.
        return aniEvent.condition != AniEvent.EventCondition.GuardianEnchantMax || this is Player player && player.IsGuardialEnchantMax();
    }

    /// <summary>Whose sounds these are; those of the own player are always heard.</summary>
    public eObjectType CheckSoundEvent(out bool isForceExcute)
    {
        isForceExcute = IsMyPlayerCommander();
        return _objectType;
    }

    public void OnAnimationEvent0String(AniEvent aniEvent)
    {
        // The whole parameter serves as the key, so a plain event that carries an argument finds
        // no handler.
        if (CheckAniEvent(aniEvent) && s_plainEvents.TryGetValue(aniEvent.eventFuctionParameter, out var handler)) handler(this);
    }

    public void OnAnimationEvent1Int(AniEvent aniEvent)
    {
        if (!CheckAniEvent(aniEvent) || !Split(aniEvent, out var name, out var argument)) return;
        // Only the own player and bosses may shake the device, so that other characters nearby do
        // not.
        if (name != "Vibrate" || !IsMyPlayerCommander() && !IsBossCommander()) return;
        // Text that is no number leaves 0, which still gives the lightest vibration.
        _ = int.TryParse(argument, out var strength);
        // Counts on from LightImpact, so 0, 1 and 2 rely on the order of the HapticTypes members;
        // other strengths do nothing.
        if (strength is >= 0 and <= 2) Global.SoundManager.Vibrate(HapticTypes.LightImpact + strength);
    }

    public void OnAnimationEvent1Float(AniEvent aniEvent)
    {
        if (!CheckAniEvent(aniEvent) || !Split(aniEvent, out var name, out var argument)) return;
        // An unreadable number becomes 0 and the handler still runs. For Slomo, 0 means no
        // override, so AttackMotionSpeed falls back to the character's own ratio.
        _ = float.TryParse(argument, out var value);
        if (s_numberEvents.TryGetValue(name, out var handler)) handler(this, value);
    }

    public void OnAnimationEvent1String(AniEvent aniEvent)
    {
        if (!CheckAniEvent(aniEvent)) return;
        // Split would refuse an empty parameter without a word, so it is reported here with the
        // animation's name.
        if (aniEvent.eventFuctionParameter.Length == 0) Log.Error($"AniEvent Parameter is null - AniEvent( {aniEvent.animationName} )");
        else if (Split(aniEvent, out var name, out var argument) && s_textEvents.TryGetValue(name, out var handler)) handler(this, argument);
    }

    /// <summary>Takes an event from data: its name and parameters, separated by commas.</summary>
    public void InvokeEvent(string args)
    {
        if (string.IsNullOrEmpty(args))
        {
            Log.Warning("ars is empty.");
            return;
        }
        // Splitting gives at least one part, so the name can be read at once. The expected length
        // of 5 is the name and its four parameters.
        var parts = args.Split(',', StringSplitOptions.TrimEntries);
        if (parts[0] != "Groggy") Log.Warning(parts[0] + " is not valid event name");
        else if (parts.Length != 5)
            Log.Warning(parts[0] + " must have 4 parameters : sustainTime( float ), releaseDamageHpRatio( float ), groggyTrigger( string ), groggyLevel( int )");
    }

    /// <summary>Changes the speed of the present attack.</summary>
    public void OnSlomo(float speedRatio) => _motionSlomoSpeed = speedRatio;

    public void OnHide(float sustainTime) => StartRoutine(Hide(sustainTime));

    /// <summary>
    /// Switches the actor object directly instead of through Commander.VisibleSkin, which would
    /// also interrupt the running animation.
    /// </summary>
    private System.Collections.IEnumerator Hide(float seconds)
    {
        _actorObject.Live()?.VisibleSkin(false);
        yield return Wait.Seconds(seconds);
        // The actor object is looked up again, as it may have gone or been replaced during the
        // wait.
        _actorObject.Live()?.VisibleSkin(true);
    }

    /// <summary>Dust and sound of a step, by the colour of the ground.</summary>
    private void OnFootStep()
    {
        if (Anim is { CreateEventObjectEnable: true } && Level.Instance.Live()?.GetFootStepColorToString(TF.Position) is { Length: > 0 } colour) StepOn(colour);
    }

    private void StepOn(string colour)
    {
        var isOwn = IsMyPlayerCommander();
        // A colour without a row leaves no step, and a row marked IsMineOnly counts for the own
        // player alone.
        if (FindStep(colour) is not { } row || row.IsMineOnly && !isOwn) return;
        if (row.FootStepFXPath.Length > 0)
            Global.RecycleManager.GetInstance(row.FootStepFXPath, TF.Position, Quaternion.Identity, null, true);
        // Distance limits only the sound; the dust above appears however far away the character
        // is. One of the row's sounds is drawn at random.
        if (row.FootStepSoundPath is { Length: > 0 } sounds && (isOwn || IsNearListener()))
            Global.SoundManager.Play(sounds[Dice.Range(0, sounds.Length)], TF.Position, Quaternion.Identity, null, isOwn, !isOwn);
    }

    /// <summary>
    /// Measured from the main camera, not from the own character. Without a camera, others' steps
    /// stay silent.
    /// </summary>
    private bool IsNearListener() => Camera.Main.Live() is { } listener && Vector3.Distance(listener.Transform.Position, TF.Position) < FarthestStep;

    private static FootstepPath? FindStep(string colour)
    {
        // The first row that matches wins, whatever the case of its letters.
        foreach (var row in FootstepPath.Array_)
            if (string.Equals(row.GroundColor, colour, StringComparison.OrdinalIgnoreCase)) return row;
        return null;
    }

    /// <summary>The name before the first comma and all behind it.</summary>
    private static bool Split(AniEvent aniEvent, out string name, out string argument)
    {
        (name, argument) = aniEvent.Call;
        // True only if something follows the name: "Slomo,0.5" has 5 letters of 9 in its name and
        // passes, while "Slomo" alone has 5 of 5 and is refused. "Slomo," passes with an empty
        // argument.
        return name.Length < aniEvent.eventFuctionParameter.Length;
    }
}
