namespace Game;

/// <summary>Lets the player fight with the own character, too: by the buttons on the screen and by keys.</summary>
public partial class PlayerController : BasePlayerController
{
    public const int SkillSlots = 5;

    /// <summary>Only the first of them attacks.</summary>
    private static readonly string[] s_attackButtonNames = ["AttackA", "AttackB"];
    private static readonly string[] s_skillButtonNames = ["Skill0", "Skill1", "Skill2", "Skill3", "Skill4"];
    private const string DodgeButtonName = "Dodge";

    private readonly bool[] _isPressingSkillKey = new bool[SkillSlots];

    /// <summary>Whatever lets go of all buttons, a request or a film, the player's finger still lies on the key that it had pressed to strike.</summary>
    private bool _holdsAttackKey;

    /// <summary>In the last frame: whoever turns the page with the attack key does not strike.</summary>
    private bool _hadPageToTurn;

    /// <summary>The attack button is held.</summary>
    public bool IsPressingAttackButton { get; private set; }

    public bool IsPressingSkillButtons => _isPressingSkillKey.AsSpan().Contains(true);

    public override bool IsPressingActionButtons => IsPressingMovingButtons || IsPressingAttackButton;

    /// <summary>The buttons are just changing to another set of skills.</summary>
    public bool IsPoseChangingSkills => IngameControl && IngameControl.IsChangingSkillButtons;

    public override void OnGameOver() => IsPressingAttackButton = false;

    /// <summary>Attacks, skills and dodging by keys. Behind a window and in a conversation keys mean something else; letting go always counts.</summary>
    public void UpdateBattleControl()
    {
        if (!_playerCharacter) return;
        if (Input.WentUp(s_attackButtonNames[0])) OnReleaseAttackAButton();
        if (Input.WentUp(DodgeButtonName)) OnReleaseDodgeButton();
        for (var slot = 0; slot < SkillSlots; slot++)
            if (Input.WentUp(s_skillButtonNames[slot])) OnReleaseSkillButton(slot);

        // Who listens does not strike on.
        if (!IsEnableInput && _holdsAttackKey && _isHoldingAttack) OnReleaseAttackAButton();
        var turnsPage = _hadPageToTurn;
        _hadPageToTurn = Global.TutorialManager.HasPageToTurn;
        if (!IsEnableInput || !Global.UIManager.IsWorldInFront) return;
        if (Input.WentDown(s_attackButtonNames[0]) && !turnsPage)
        {
            _holdsAttackKey = true;
            OnPressAttackAButton();
        }
        else if (_holdsAttackKey && !_isHoldingAttack) Strike(isPressed: false);
        if (Input.WentDown(DodgeButtonName)) OnPressDodgeButton();
        for (var slot = 0; slot < SkillSlots; slot++)
            if (Input.WentDown(s_skillButtonNames[slot]) && !_isPressingSkillKey[slot]) OnPressSkillButton(slot);
    }

    protected override void OnEnabled() => Listen(true);

    protected override void OnLateFrame()
    {
        _holdsAttackKey &= Input.Held(s_attackButtonNames[0]);
        if (!_playerCharacter || _playerCharacter.IsPause || _playerCharacter.Battle.IsDeathState || !MayAct)
        {
            // Nobody would hear that the buttons were let go meanwhile.
            OnReleaseAttackAButton();
            OnReleaseAllSkillButtons(releaseButton: true);
            UpdateChargingSkill();
            return;
        }
        var wasActing = IsPressingActionButtons;
        UpdateMovingControl();
        UpdateBattleControl();
        UpdateReserveSkill();
        GoOnStriking();
        UpdateChargingSkill();
        UpdateChargingStackSkill();
        LeaveFarTarget();
        var hasLetGo = wasActing && !IsPressingActionButtons;
        if (hasLetGo && Global.GameManager.IngameSetting.AutoTargetType == eHudAutoTargetType.CameraOnTarget)
            _playerCharacter.LookAtTarget(_playerCharacter.TargetCharacter);
    }

    protected override void OnDisabled()
    {
        Listen(false);
        FinalizeUI();
        if (_playerCharacter) _playerCharacter.Movement.StopMoving();
    }

    protected override void InitializeUI()
    {
        base.InitializeUI();
        if (!IngameControl) return;
        RegisterUICallback(true);
        if (_playerControlInfo && _playerCharacter) InitializeSkillset(_playerCharacter.characterPosture, false);
    }

    protected override void FinalizeUI() => RegisterUICallback(false);

    /// <summary>Lets the buttons on the screen reach the character, or no more.</summary>
    public void RegisterUICallback(bool register)
    {
        if (!IngameControl || !Global.UIManager?.hud) return;
        if (register)
        {
            IngameControl.OnPressAttackAButtonEvent += OnPressAttackAButton;
            IngameControl.OnReleaseAttackAButtonEvent += OnReleaseAttackAButton;
            IngameControl.OnPressDodgeButtonEvent += OnPressDodgeButton;
            IngameControl.OnReleaseDodgeButtonEvent += OnReleaseDodgeButton;
            IngameControl.OnPressSkillButtonEvent += OnPressSkillButton;
            IngameControl.OnReleaseSkillButtonEvent += OnReleaseSkillButton;
            IngameControl.OnClickSwitchSkillSetEvent += OnClickSwitchSkillSet;
        }
        else
        {
            IngameControl.OnPressAttackAButtonEvent -= OnPressAttackAButton;
            IngameControl.OnReleaseAttackAButtonEvent -= OnReleaseAttackAButton;
            IngameControl.OnPressDodgeButtonEvent -= OnPressDodgeButton;
            IngameControl.OnReleaseDodgeButtonEvent -= OnReleaseDodgeButton;
            IngameControl.OnPressSkillButtonEvent -= OnPressSkillButton;
            IngameControl.OnReleaseSkillButtonEvent -= OnReleaseSkillButton;
            IngameControl.OnClickSwitchSkillSetEvent -= OnClickSwitchSkillSet;
        }
    }

    private void Listen(bool on)
    {
        Global.EventTriggerManager?.Hear(on, QXEventTriggerType.SkillPointUpdate, OnSkillPointUpdate);
        Global.EventTriggerManager?.Hear(on, QXEventTriggerType.PlayerAutoChanged, OnAutoModeChanged);
    }

    private void OnSkillPointUpdate(object[] args) => UpdateSkillLinks();

    private void OnAutoModeChanged(object[] args)
    {
        if (_playerCharacter) _playerCharacter.Battle.OnPlayeAutoChanged(args);
    }
}
