using DB;
using Engine.UI;

namespace Game;

/// <summary>
/// The stick and the buttons with which the player plays. It decides nothing: whoever steers the character hears of the buttons and
/// reads the stick. All parts of the template may be missing.
/// </summary>
public partial class IngameControlWidget : UIHUD
{
    public TouchStickWidget MovingStick = null!;
    [Authored] private Image imgStickBase = null!;
    [Authored] private Image imgStick = null!;

    [Authored] protected SceneObject? attackBtn;
    [Authored] protected Image? attackIconImage;
    [Authored] private Curve attackChangeCurve = Curve.Linear;
    [Authored] private SceneObject? banObject;

    /// <summary>The attack of a player who has become the guardian.</summary>
    [Authored] protected SceneObject? TAttackBtn;
    [Authored] protected Image? TAttackIconImage;

    /// <summary>In the order of their slots.</summary>
    public SkillButtonInfo[] skillButtonInfos = [];
    public DodgeButtonInfo? dodgeButtonInfo;
    public PotionButtonInfo? potionButtonInfo;
    [Authored] protected AutoBattleWidget? autoBattleButton;
    [Authored] protected AutoGuardianWidget? autoGuardianButton;
    [Authored] protected AutoCollectWidget? autoCollectButton;
    [Authored] protected FuryButtonInfo? furyButtonInfo;
    [Authored] protected ChangeTargetButtonInfo? changeTargetButtonInfo;
    [Authored] protected GuardianEncouragement? encouragementInfo;

    /// <summary>On shows the skills of the attacking posture, off those of the defending one.</summary>
    [Authored] protected Toggle? switchSkillSet;
    [Authored] private Image? imgSkillSetValue;

    /// <summary>Does the same as the switch.</summary>
    [Authored] private Key _switchKey;

    [Authored] private Color StickNoTouchColor = Color.White.WithAlpha(0.4f);
    [Authored] private Color StickTouchColor = Color.White;

    // The gauge of a skill that is held; whoever steers the character fills it.
    public SceneObject? ChargingGuage;
    public Slider? ChargingProgress;
    public TextGraphic? ChargingName;
    public List<Rect> ChargingIconObjs = [];
    public List<Image> ChargingIcons = [];
    public List<SceneObject> ChargingEffects = [];

    public UIAutoSkillViewer? autoSkillViewer;

    /// <summary>The buttons are just turning to another set of skills.</summary>
    public bool IsChangingSkillButtons => Array.Exists(skillButtonInfos, static button => button && button.IsChanging);

    /// <summary>Shows the icons of the own class; for the beginning, and whenever the controls come back.</summary>
    public void Initialize()
    {
        var classType = RecordHost.Player.character?.class_type ?? eCharacterClassType.None;
        var transformed = OwnPlayer.Current?.GetTransformState() == true;
        StopAttackChangeFX();
        if (attackIconImage) ShowAttackIcon(attackIconImage, classType, transformed);
        if (switchSkillSet && OwnPlayer.Current is not null && !transformed) switchSkillSet.Owner.SetActive(classType == eCharacterClassType.Varnoth);
        ChargingGuage.Show(false);
    }

    /// <summary>Lets the guardian use its skill by itself, or only when its button is pressed.</summary>
    public void SetAutoGuardian(bool isAutomatic)
    {
        if (autoGuardianButton) autoGuardianButton.SetAutoGuardian(isAutomatic);
        else furyButtonInfo.Live()?.SetAutoGuardian(isAutomatic);
    }

    public void ChangePotionItem(int itemID) => potionButtonInfo.Live()?.ChangePotionItem(itemID);

    public void ChangePotionInfo(int itemID, float autoUseCodition) => potionButtonInfo.Live()?.ChangePotionInfo(itemID, autoUseCodition);

    protected override void OnCreated()
    {
        Signals.Focused += OnInterrupted;
        Signals.Paused += OnInterrupted;
    }

    protected override void OnEnabled()
    {
        ReleaseAllButtons();
        ColorStick(StickNoTouchColor);
    }

    protected override void OnFrame()
    {
        LetGoOfButtons();
        if (_switchKey == Key.None || !Input.WentDown(_switchKey) || !Global.UIManager.IsWorldInFront) return;
        if (switchSkillSet.Live() is { ActiveAndEnabled: true } set) set.IsOn = !set.IsOn;
    }

    /// <summary>What is held here is let go, since no release would be heard.</summary>
    protected override void OnDisabled()
    {
        StopAttackChangeFX();
        ReleaseAllButtons();
    }

    protected override void OnDestroyed()
    {
        Signals.Focused -= OnInterrupted;
        Signals.Paused -= OnInterrupted;
    }

    private void OnInterrupted(bool state)
    {
        if (ActiveAndEnabled) ReleaseAllButtons();
    }
}
