using Engine.UI;

namespace Game;

/// <summary>
/// The plate above one character's head: names, guild, gauges, signs and speech. It is active while the character is in the picture.
/// </summary>
public sealed partial class IngameHudWidget : Component
{
    /// <summary>Seconds for which the names stay, whatever asks them to go.</summary>
    [Authored] private float _remainTime;
    [Authored] private UISpeechBubbleCtrl _bubbleCtrl = null!;
    [Authored] private ActorCCViewer actorCCViewer = null!;

    private EPlayerKind enemyKind;
    private float showNameplateDistance;
    private float showBubbleDistance;
    private double onDisableTime;

    private bool _showNames;
    private bool _showHpGauge;
    private bool _showRecoveryGauge;
    private bool _showCC;
    private bool _showBubble;

    /// <summary>Seconds until the bubble goes.</summary>
    private float _showBubbleTime;

    /// <summary>The character.</summary>
    public new Commander? Owner { get; private set; }

    public int NetworkSceneId => Owner.Live()?.NetworkSceneId ?? 0;

    private SceneObject Plate => Transform.Owner;

    private static float MaxSerachDistance => OwnPlayer.Current?.GetComponent<PlayerControlInfo>().Live()?.recognizeMaxDistance ?? 0;

    /// <summary>Begins anew for a character; the plate shows once the character is seen.</summary>
    public void Init(Commander owner)
    {
        Owner = owner;
        AllHide();
        UpdateInfo();
    }

    /// <summary>The character is gone; the plate waits for another.</summary>
    public void Release()
    {
        Owner = null;
        actorCCViewer.Release();
        ShowHUD(false);
    }

    /// <summary>An enemy's name stays as it was: only a target bears it.</summary>
    public void ShowHUD(bool show)
    {
        Plate.SetActive(show);
        if (show && Owner.Live() is { } owner && owner.Stat.Kind != enemyKind) _showNames = true;
    }

    public void ShowDisplayNameObj(bool active)
    {
        _showNames = active || _remainTime > 0;
        if (!_showNames) HideQuestIcon();
    }

    public void ShowHpGaugeObj(bool active)
    {
        _showHpGauge = active;
        if (active) UpdateHpGauge();
    }

    public void UpdateInfo()
    {
        if (OwnPlayer.Current is { } player) enemyKind = QXCommanderManager.GetReverseKind(player);
        SetDisplayNameInfo();
        UpdateCCViewer();
    }

    public void UpdateCCViewer()
    {
        _showCC = false;
        if (actorCCViewer == null) return;
        actorCCViewer.UpdateCC(Owner.Live());
        _showCC = actorCCViewer.actvie;
    }

    /// <param name="context">Empty for a voice message.</param>
    public void ShowBubble(string context, float bubbleTime)
    {
        _showBubbleTime = bubbleTime;
        _showBubble = true;
        if (_bubbleCtrl == null) return;
        // Each new bubble opens anew.
        _bubbleCtrl.Owner.SetActive(false);
        _bubbleCtrl.setText(context);
        _bubbleCtrl.Owner.SetActive(true);
    }

    public void HideBubble()
    {
        _showBubble = false;
        _showBubbleTime = 0;
        _bubbleCtrl.Show(false);
    }

    public void OnUpdate(float deltaTime)
    {
        if (!Plate.Active) return;
        if (_showBubbleTime > 0 && (_showBubbleTime -= deltaTime) < 0) HideBubble();
        if (Owner.Live() is { IsMonster: false } owner && owner.Stat.Kind == enemyKind) UpdateHostile(owner);
        if (_remainTime == 0) return;
        _remainTime -= deltaTime;
        if (_remainTime >= 0 || OwnPlayer.Current is not { } player) return;
        _remainTime = 0;
        ShowDisplayNameObj(player.TargetCharacter == Owner);
    }

    protected override void OnCreated()
    {
        showNameplateDistance = eConstValue.NAME_PLATE_VIEW_DISTANCE.GetConstFloatValue();
        showBubbleDistance = eConstValue.SPEECH_BUBBLE_VIEW_DISTANCE.GetConstFloatValue();
    }

    /// <summary>What ran out while the plate was hidden ends at once.</summary>
    protected override void OnEnabled()
    {
        SetDisplayGuildNameInfo();
        OnUpdate((float)(Clock.UnscaledTime - onDisableTime));
    }

    protected override void OnDisabled() => onDisableTime = Clock.UnscaledTime;

    /// <summary>Enemies who are players show their health; their names only to those who come near.</summary>
    private void UpdateHostile(Commander owner)
    {
        ShowDisplayNameObj(!owner.Battle.IsDeathState && owner.GetActorObject() is { } body && body.IsInPlayerDistance(MaxSerachDistance));
        ShowHpGaugeObj(true);
    }

    private void AllHide()
    {
        ShowHUD(false);
        ShowDisplayNameObj(false);
        HideQuestIcon();
        ShowQuestMark(false);
        _showHpGauge = _showRecoveryGauge = false;
        revivieGaugeObj.Show(false);
        HideBubble();
        HideNpcIcon();
        _showCC = false;
    }
}
