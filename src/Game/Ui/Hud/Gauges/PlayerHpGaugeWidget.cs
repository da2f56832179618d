/*
 * Drives the own character's panel from several sides. A new TargetCharacter fills the panel and
 * subscribes to that character's battle, whose health event then leads through OnChangeHealthPoint
 * to OnChangeHP. That sets curHPRatio and the front bar at once, while OnUpdate, which needs a
 * call with every update, lets curHPBgRatio and the bar behind follow. Rage is read anew in each
 * late frame, and the average item level is renewed by a global event.
 */
using DB;
using Engine.UI;
using TBL.PlayerTable;
using TBL.VIP;
using UIExtension;

namespace Game;

/// <summary>The own character's panel: health, rage, level, equipment, rank and buffs. A loss drains away, a gain is there at once.</summary>
public partial class PlayerHpGaugeWidget : HpGaugeWidget
{
    private const float Nearly = 0.01f;
    private const int VipText = 67000003;
    private const string VipScreen = "UIVIPScene";

    [Authored] protected TextGraphic displayLevelLabel = null!;
    [Authored] protected TextGraphic? displayItemAvgLevelLabel;
    [Authored] protected Image _rageFill = null!;
    [Authored] protected Image characterIcon = null!;
    [Authored] protected SceneObject? teamRed;
    [Authored] protected SceneObject? teamBlue;
    [Authored] protected Slider hpGaugeSlider = null!;

    /// <summary>Shows what was just lost.</summary>
    [Authored] protected Slider hpGaugeBgSlider = null!;
    [Authored] protected TextGraphic hpGaugeText = null!;

    /// <summary>Percent of what was lost that drain away with each update.</summary>
    [Authored] protected float hpGaugeBgSpeed = 3.5f;
    [Authored] private Button? vipButton;
    [Authored] private Image? vipImage;
    [Authored] private TextGraphic? vipLevel;
    [Authored] private SceneObject? vipNoti;

    protected float curHPRatio = 1;
    protected float curHPBgRatio = 1;

    /// <summary>Whom the gauge stands for where players fight together, even while he is away.</summary>
    protected CharacterUid targetPlayerUID;

    /// <summary>
    /// The battle subscribed to, kept so that the handler is taken off the same object it was put
    /// on.
    /// </summary>
    private CharacterBattle? _heard;

    public void OnUpdate(float deltaTime)
    {
        if (curHPRatio == curHPBgRatio) return;
        // Each call keeps 96.5 percent of the gap at the default speed: with health at 0.5 and the
        // bar behind at 1, that bar goes to 0.9825. A gap under Nearly ends in the exact ratio,
        // which lets the comparison above stop the work; a gain makes the gap negative and so ends
        // at once too.
        var left = (curHPBgRatio - curHPRatio) * (100 - hpGaugeBgSpeed) / 100;
        curHPBgRatio = left < Nearly ? curHPRatio : curHPRatio + left;
        hpGaugeBgSlider.Value = curHPBgRatio;
    }

    /// <param name="force">Leaves out the draining.</param>
    public void OnChangeHP(bool force)
    {
        if (TargetCharacter.Live()?.Battle is not { } battle) return;
        curHPRatio = Gauges.HealthShare(battle);
        if (force)
        {
            curHPBgRatio = curHPRatio;
            hpGaugeBgSlider.Value = curHPRatio;
        }
        hpGaugeSlider.Value = curHPRatio;
        Write(hpGaugeText, $"{(int)battle.HealthPoint:N0} / {(int)battle.MaxHealthPoint:N0}");
    }

    public void OnChangeHealthPoint() => OnChangeHP(false);

    /// <summary>
    /// Reads the player's record and not its arguments, so InitTargetCharacterInfo can call it with
    /// none.
    /// </summary>
    public void OnChangeEquipItemAvgLevel(object[] args) =>
        Write(displayItemAvgLevelLabel, MathEx.TruncateF2(RecordHost.Player.equipItemAvgLevel).ToString());

    public void OnChanageLevel(int level) => Write(displayLevelLabel, StringUtil.Format(Global.DataManager.LevelStringFormatWithArgument1(), level));

    public void SetVIPInfo()
    {
        // A player without VIP data counts as level 0.
        short level = RecordHost.Player.vipInfo?.level ?? 0;
        if (!VIPInfo.Map_.TryGetValue(level, out var row)) return;
        if (vipLevel)
        {
            vipLevel.Text = TextExtension.GetText(VipText, level);
            vipLevel.Color = Utility.HexToColor(row.VIPTextColor);
        }
        if (vipImage) vipImage.Color = Utility.HexToColor(row.VIPHUDColor);
        SetVIPNoti();
    }

    public void SetVIPNoti()
    {
        vipNoti.Show(GameNotificationManager.ShowVIPNotification());
    }

    protected override void InitTargetCharacterInfo()
    {
        if (TargetCharacter.Live() is not { } target) return;
        if (characterIcon && Array.Find(Character.Array_, row => row.ClassType == target.characterClass) is { } row)
            characterIcon.Sprite = Global.UIManager.GetIconSpriteAtlas("AT_HUD", row.ClassBigIcon, true);
        teamRed.Show(target.characterTeam == eTeamType.Red);
        teamBlue.Show(target.characterTeam == eTeamType.Blue);
        OnChangeEquipItemAvgLevel([]);
        // Forced, so that the bar behind does not drain from the ratio of the character shown
        // before.
        OnChangeHP(true);
        _heard = target.Battle;
        _heard.OnChangeHealthPoint += OnChangeHealthPoint;
        var setting = Global.GameManager.IngameSetting;
        // Only a networked player in these kinds of world, outside story mode, sets the UID; in
        // other cases it keeps its value.
        if (target._peerInfo is MultiGame.NetPlayer peer && !setting.IsStoryMode
            && setting.WorldType is eWorldType.Dungeon or eWorldType.Raid or eWorldType.PVPHonor) targetPlayerUID = peer.CharacterUID;
        UpdateShield();
    }

    protected override void OnTargetLeft()
    {
        // Runs before the target is replaced and again when the gauge is destroyed, so no battle
        // keeps calling a gauge that has moved on.
        if (_heard is not null) _heard.OnChangeHealthPoint -= OnChangeHealthPoint;
        _heard = null;
    }

    protected override void UpdateForTargetCharacter(Commander target, CharacterBattle battle) => Gauges.ShowRage(battle, _rageFill);

    protected override void OnStarted()
    {
        Global.EventTriggerManager.AddListener(OnChangeEquipItemAvgLevel, QXEventTriggerType.ChangeEquipItemAvgLevel);
        if (vipButton)
        {
            vipButton.Owner.SetActive(Global.UIManager.IsDrawn(VipScreen));
            vipButton.OnClick.Set(static () => Global.UIManager.OpenUIScene(VipScreen));
        }
        SetVIPInfo();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The manager may already be gone when the gauge is destroyed, hence the null check.
        Global.EventTriggerManager?.DetachListener(OnChangeEquipItemAvgLevel, QXEventTriggerType.ChangeEquipItemAvgLevel);
    }
}
