using Engine.UI;
using MultiGame;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>
/// Uses the skill of the guardian that the player has with him: ready, then at work, then cooling down. The channel tells when it was
/// used. It can also be left to itself.
/// </summary>
public partial class FuryButtonInfo : UIComponent, IPointerDown, IPointerUp, IDrag
{
    /// <summary>Seconds that a skill waits that is used by itself.</summary>
    private const float AutoDelay = 0.5f;
    private const float Nothing = 0.001f;

    [Authored] private TextGraphic skillCooltime = null!;

    /// <summary>The skill can be used.</summary>
    [Authored] private SceneObject enableFuryFxObj = null!;

    /// <summary>How much of the time is left in which the skill works or cools down.</summary>
    [Authored] private Image linkFuryGauge = null!;
    [Authored] private Image linkDisableImage = null!;
    [Authored] private Image linkIconImage = null!;

    /// <summary>Does the same.</summary>
    [Authored] private Key _key;

    private int guardianID;
    private bool enableActiveSkill;

    /// <summary>The channel has not answered yet.</summary>
    private bool skillVerifying;
    private float initCooltime;
    private float initDuration;
    private float autoDelayTime;

    // The channel counts on while the button is hidden, as behind a film.
    private double _worksUntil, _readyAt;

    /// <summary>The skill is used as soon as it is ready.</summary>
    public bool UseAutoGuardian { get; private set; }

    public void SetAutoGuardian(bool isAutomatic) => UseAutoGuardian = isAutomatic;

    /// <summary>Begins anew for a guardian; a number below 1 stands for none, and one without a skill counts as none.</summary>
    public void ResetGuardian(int id, GuardianLastActiveInfo lastInfo, List<GuardianCoolTimeInfo>? cooltimeList)
    {
        var skill = TBL.Guardian.Guardian.Map_.TryGetValue(id, out var guardian) ? Active.Map_.GetValueOrDefault(guardian.ActiveID) : null;
        guardianID = skill is null ? 0 : id;
        if (skill is null)
        {
            SetReady(false);
            return;
        }
        linkIconImage.Sprite = Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, skill.ActiveIconResourcePath, true);
        initDuration = skill.DurationTime;
        initCooltime = (ActiveCoolTimeGroup.Map_.GetValueOrDefault(skill.CoolTimeGroupID)?.CoolTime ?? 0) - initDuration;
        var group = cooltimeList?.Find(info => info.group_id == skill.CoolTimeGroupID);
        var remainDuration = MathF.Min(SecondsUntil(lastInfo.EndTime), initDuration);
        var remainCoolTime = group is null ? 0 : MathF.Min(SecondsUntil(group.cool_time), initCooltime);
        if (remainCoolTime >= Nothing && remainDuration > 1)
        {
            // What is left of the effect counts as waiting, too.
            remainCoolTime = initCooltime = remainDuration + initCooltime;
            remainDuration = 0;
        }
        Wait(remainDuration, remainCoolTime);
        SetReady(remainCoolTime < Nothing);
    }

    /// <summary>The channel tells that the skill was used.</summary>
    public void UseActiveGuardian(int guardianId, float coolTime, float duration)
    {
        SetReady(false);
        linkFuryGauge.FillAmount = 1;
        Wait(duration, coolTime);
        initCooltime = MathF.Max(initCooltime, coolTime);
    }

    /// <summary>Asks the channel to use the skill.</summary>
    public async Task UseActiveGuardian()
    {
        if (skillVerifying || OwnPlayer.Current is not { } player) return;
        skillVerifying = true;
        try
        {
            if (Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>().Live() is { } network) await network.SendPlayerGuardianUseActive(player);
        }
        finally
        {
            skillVerifying = false;
        }
    }

    public void OnPointerDown(PointerEvent eventData) => Press();

    public void OnPointerUp(PointerEvent eventData) { }

    public void OnDrag(PointerEvent eventData) { }

    protected override void OnEnabled() => skillCooltime.Text = "";

    protected override void OnFrame()
    {
        if (guardianID <= 0) return;
        if (_key != Key.None && Input.WentDown(_key) && Global.UIManager.IsWorldInFront) Press();
        if (enableActiveSkill) UseByItself();
        else if (_worksUntil > Clock.GameTime)
        {
            linkFuryGauge.FillAmount = Share(SecondsUntil(_worksUntil), initDuration);
        }
        else if (_readyAt > Clock.GameTime)
        {
            skillCooltime.Text = NumberTexts.OfSeconds(SecondsUntil(_readyAt));
            linkFuryGauge.FillAmount = Share(SecondsUntil(_readyAt), initCooltime);
        }
        else
        {
            SetReady(true);
            autoDelayTime = AutoDelay;
        }
    }

    private void Press()
    {
        if (!enableActiveSkill || OwnPlayer.Current is not { Battle: { } battle } player || battle.HealthPoint <= 0) return;
        if (battle.IsEnableSkill()) UseActiveGuardian().LeaveRunning();
        else player.TellWhyNot(battle.WhyNotSkill(null));
    }

    /// <summary>While somebody speaks to the player nobody fights, and it would be wasted.</summary>
    private void UseByItself()
    {
        if (!UseAutoGuardian || skillVerifying || Global.UIManager.IsPlayerAddressed) return;
        if (autoDelayTime >= 0) autoDelayTime -= Clock.Delta;
        else if (OwnPlayer.Current?.Battle.IsEnableSkill() == true) UseActiveGuardian().LeaveRunning();
    }

    /// <summary>It cools down once it has worked.</summary>
    private void Wait(float duration, float coolTime)
    {
        _worksUntil = Clock.GameTime + MathF.Max(0, duration);
        _readyAt = _worksUntil + coolTime;
    }

    private void SetReady(bool isReady)
    {
        enableActiveSkill = isReady;
        skillCooltime.Text = "";
        enableFuryFxObj.SetActive(isReady);
        linkFuryGauge.FillAmount = isReady ? 1 : 0;
        linkDisableImage.FillAmount = isReady ? 0 : 1;
    }

    private static float SecondsUntil(DateTime time) => (float)(time - NetworkDevice.Now).TotalSeconds;

    private static float SecondsUntil(double gameTime) => (float)(gameTime - Clock.GameTime);

    private static float Share(float part, float whole) => whole > 0 ? Math.Clamp(part / whole, 0, 1) : 0;
}
