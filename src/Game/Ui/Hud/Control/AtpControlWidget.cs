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

    public void SetSkillSetMode(bool isActive) => Show(switchSkillSet, isActive);

    protected override void OnStarted()
    {
        base.OnStarted();
        Initialize();
        InitializeSkillButtons();
        FollowGameMode();
    }

    /// <summary>Controls that come back keep what is held.</summary>
    protected override void OnEnabled() { }

    private void FollowGameMode()
    {
        var setting = Global.GameManager.IngameSetting;
        if (setting.TblGameMode is not { } mode) return;
        Utility.SetActiveSelf(_goSkillBtns, mode.UsableSkill);
        Show(autoBattleButton, mode.UsableAuto);
        Show(autoCollectButton, mode.UsableAutoCollect);
        Show(potionButtonInfo, mode.UsablePotion);
        Show(changeTargetButtonInfo, mode.UsableTargetMode);
        // The guardian brings this button with it.
        Show(furyButtonInfo, false);
        Show(encouragementInfo, setting.WorldType == eWorldType.GuardianRun);
    }

    private static void Show(Component? part, bool isShown)
    {
        if (part) part.Owner.SetActive(isShown);
    }
}
