namespace Game;

/// <summary>The controls of all pages: of the stick and the buttons it shows those that the game mode allows.</summary>
public partial class AtpControlWidget : IngameControlWidget
{
    /// <summary>All skill buttons.</summary>
    [Authored] private SceneObject? _goSkillBtns;

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        if (potionButtonInfo && potionButtonInfo.Owner.Active) potionButtonInfo.Initialize();
    }

    /// <summary>The player lets the camera come nearer by itself, or not.</summary>
    public void OnChangedAutoZoomToggle(bool isToggled) => Global.GameManager.IngameSetting.IsUsingAutoZoom = isToggled;

    public void SetSkillSetMode(bool isActive) => switchSkillSet.Show(isActive);

    protected override void OnStarted()
    {
        base.OnStarted();
        Initialize();
        InitializeSkillButtons();
        FollowGameMode();
        StartRoutine(ShowPresentForm());
    }

    /// <summary>Controls that come back keep what is held.</summary>
    protected override void OnEnabled() { }

    private void FollowGameMode()
    {
        var setting = Global.GameManager.IngameSetting;
        if (setting.TblGameMode is not { } mode) return;
        _goSkillBtns.Show(mode.UsableSkill);
        autoBattleButton.Show(mode.UsableAuto);
        autoCollectButton.Show(mode.UsableAutoCollect);
        potionButtonInfo.Show(mode.UsablePotion);
        changeTargetButtonInfo.Show(mode.UsableTargetMode);
        ShowGuardianButton();
        encouragementInfo.Show(setting.WorldType == eWorldType.GuardianRun);
    }
}
