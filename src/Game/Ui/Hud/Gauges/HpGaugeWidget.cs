using Engine.UI;

namespace Game;

/// <summary>The health of one character, with whatever else its kind shows. Whoever owns the gauge tells it the character.</summary>
public partial class HpGaugeWidget : Component
{
    [Authored] protected TextGraphic? displayNameLabel;
    [Authored] protected Image? _hpFill;

    /// <summary>The places for buffs.</summary>
    [Authored] protected BuffIconInfo[] buffIconInfos = [];

    /// <summary>How levels look that are above or below the player's; the first that fits counts.</summary>
    [Authored] protected List<LevelGapInfo> levelGapInfos = [];
    [Authored] protected Slider? shieldSlider;
    [Authored] protected Rect? shieldUnitParent;

    private Commander? targetCharacter;

    /// <summary>Whose health it is.</summary>
    public Commander? TargetCharacter
    {
        get => targetCharacter;
        set
        {
            if (ReferenceEquals(targetCharacter, value)) return;
            OnTargetLeft();
            targetCharacter = value;
            InitTargetCharacterInfo();
            UpdateBuffIcon();
        }
    }

    /// <summary>How the character's level looks to the player; none when nothing fits.</summary>
    public LevelGapInfo? GetLevelGapInfo()
    {
        if (targetCharacter == null || OwnPlayer.Current is not { } player) return null;
        var gap = targetCharacter.Stat.level - player.Stat.level;
        return levelGapInfos.Find(info => (info.minLevelGap < 1 || info.minLevelGap < gap) && (info.maxLevelGap < 1 || gap <= info.maxLevelGap));
    }

    public void OnUpdateBuffIcon(object[] args)
    {
        if (IsOfTarget(args)) UpdateBuffIcon();
    }

    public virtual void OnUpdateShield(object[] args)
    {
        if (IsOfTarget(args)) UpdateShield();
    }

    public virtual void UpdateShield()
    {
        if (targetCharacter.Live()?.Battle is { } battle) Gauges.ShowShield(battle, shieldSlider, shieldUnitParent);
    }

    public virtual void UpdateBuffIcon()
    {
        if (targetCharacter == null || buffIconInfos.Length == 0) return;
        var places = new BuffPlaces(buffIconInfos);
        foreach (var buff in ShownBuff.Of(targetCharacter)) places.Show(buff);
        places.HideRest();
    }

    protected virtual void InitTargetCharacterInfo() { }

    /// <summary>Each frame, once the character has moved on.</summary>
    protected virtual void UpdateForTargetCharacter(Commander target, CharacterBattle battle) { }

    /// <summary>The gauge stops to listen to the character that it showed.</summary>
    protected virtual void OnTargetLeft() { }

    protected override void OnCreated()
    {
        Global.EventTriggerManager.AddListener(OnUpdateBuffIcon, QXEventTriggerType.UpdateBuffIcon);
        Global.EventTriggerManager.AddListener(OnUpdateShield, QXEventTriggerType.UpdateShield);
        shieldSlider.Show(false);
    }

    protected override void OnStarted()
    {
        new BuffPlaces(buffIconInfos).HideRest();
        UpdateBuffIcon();
    }

    protected override void OnLateFrame()
    {
        if (targetCharacter.Live() is { Battle: { } battle } target) UpdateForTargetCharacter(target, battle);
    }

    protected override void OnDestroyed()
    {
        OnTargetLeft();
        Global.EventTriggerManager?.DetachListener(OnUpdateBuffIcon, QXEventTriggerType.UpdateBuffIcon);
        Global.EventTriggerManager?.DetachListener(OnUpdateShield, QXEventTriggerType.UpdateShield);
    }

    protected static void Write(TextGraphic? label, string text)
    {
        if (label) label.Text = text;
    }

    private bool IsOfTarget(object[] args) => targetCharacter && args is [Commander changed, ..] && ReferenceEquals(changed, targetCharacter);
}
