using System.Numerics;
using UIExtension;

namespace Game;

/// <summary>
/// Lets the player walk the own character by stick and keys, as the camera looks. A level has one; the latest takes the place of the
/// one before.
/// </summary>
public partial class BasePlayerController : Component
{
    /// <summary>Smaller input rests; also the square of the smallest direction that walks.</summary>
    public const float input_threshold = 0.01f;

    public const string HorizontalAxis = "Horizontal";
    public const string VerticalAxis = "Vertical";

    /// <summary>Units of the screen for the whole speed.</summary>
    private const float StickReach = 100;

    protected BattleNetworkManager? _battleNetManager;
    protected Commander? _playerCharacter;
    protected AI.AIController? _playerAiController;
    protected PlayerControlInfo? _playerControlInfo;
    protected bool _isPressingMovingPad;
    protected bool _isPressingMovingKey;

    /// <summary>There is fighting here, and the body knows how.</summary>
    protected bool _isBattleZone;

    /// <summary>The stick and buttons on the screen.</summary>
    public IngameControlWidget? IngameControl;

    /// <summary>
    /// Whether keys count; the stick always does. They rest while the level has the player look on, while somebody speaks to him, and on his way
    /// to another zone.
    /// </summary>
    public bool IsEnableInput
    {
        get => field && Game is not { LetsPlay: false } && !Global.UIManager.GetUI<UIConversationBox>()
            && _playerCharacter.Live()?.IsOnState(QXComponent.ReturnTowntState) != true;
        set;
    } = true;

    /// <summary>Left is right, and onwards is back.</summary>
    public bool IsReversed { get; set; }

    /// <summary>The player walks with the stick on the screen rather than by keys.</summary>
    public bool IsSteeredByStick { get; private set; }

    /// <summary>The input of the last frame, −1 to 1 to the right and onwards.</summary>
    public Vector2 MoveInput { get; private set; }

    /// <summary>Where that leads on the ground.</summary>
    public Vector3 Steering => Onwards(IsReversed ? -MoveInput : MoveInput);

    public virtual bool IsPressingMovingButtons => _isPressingMovingPad || _isPressingMovingKey;

    public virtual bool IsPressingActionButtons => IsPressingMovingButtons;

    /// <summary>The player does something by hand.</summary>
    public virtual bool IsControllingByUser => _playerCharacter && IsPressingActionButtons;

    protected static BaseGameManager? Game => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live();

    public virtual void OnGameStart() { }

    public virtual void OnGameOver() { }

    public virtual void Reset() { }

    public virtual void UpdateAutoBattle() { }

    public void OnPressMovingTouchStick() => _isPressingMovingPad = true;

    public void OnReleaseMovingTouchStick() => _isPressingMovingPad = false;

    /// <summary>Tells the player why the character cannot do this now.</summary>
    /// <param name="reason">One of those that <see cref="CharacterBattle"/> answers with.</param>
    public void ShowDisableControlMessage(int reason)
    {
        if (_playerCharacter) _playerCharacter.TellWhyNot(reason);
    }

    protected override void OnCreated() => Initialize();

    protected override void OnStarted() => InitializeUI();

    protected override void OnLateFrame()
    {
        if (_playerCharacter && MayAct) UpdateMovingControl();
    }

    protected override void OnDestroyed() => FinalizeUI();

    /// <summary>Nothing moves outside play, while the level holds everybody, and in a film.</summary>
    protected static bool MayAct => Global.IsInGame && !CutSceneTimeline.IsInFilm && Game is { IsStopAllAction: false };

    protected virtual void Initialize()
    {
        if (Game is { } game)
        {
            if (game.PlayerController.Live() is { } earlier) EngineObject.Destroy(earlier);
            game.PlayerController = this;
        }
        _battleNetManager = Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>();
        _playerCharacter = GetComponent<Commander>();
        _playerAiController = GetComponent<AI.AIController>();
        _playerControlInfo = GetComponent<PlayerControlInfo>();
        _isBattleZone = Level.Instance.Live() is { IsInBattle: true };
        InitializePlayerCamera();
    }

    /// <summary>Has the camera follow from behind, as the player left it.</summary>
    protected virtual void InitializePlayerCamera()
    {
        if (Game?.FollowCamera is not { } camera) return;
        camera.SetTargetTransform(Transform, true);
        camera.LoadCameraSetting();
        camera.ResetLookAt();
    }

    protected virtual void InitializeUI() => IngameControl = Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller);

    protected virtual void FinalizeUI() { }

    protected virtual void UpdateMovingControl()
    {
        if (!_playerCharacter) return;
        var direction = Vector3.Zero;
        if (ReadStick()) direction = Steering;
        if (!_isPressingMovingPad) MoveInput = ReadKeys();
        _isPressingMovingKey = MathF.Abs(MoveInput.X) > input_threshold || MathF.Abs(MoveInput.Y) > input_threshold;
        // The stick counts twice, so that it walks from half the deflection on.
        direction += Steering;

        if (IsPressingMovingButtons)
        {
            IsSteeredByStick = _isPressingMovingPad;
            if (!_playerCharacter.Battle.IsEnableMove())
            {
                ShowDisableControlMessage(_playerCharacter.Battle.WhyNotWalk());
                direction = Vector3.Zero;
            }
            Global.AutoMoveManager.StopAutoMove();
        }
        if (!_playerCharacter.Movement.isAutoMove) _playerCharacter.Movement.Move(direction);
    }

    private bool ReadStick()
    {
        _isPressingMovingPad = false;
        if (!Global.UIManager.IsWorldInFront || Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller)?.MovingStick.Live() is not { } stick) return false;
        MoveInput = Vector2.Clamp(stick.StickOffset / StickReach, -Vector2.One, Vector2.One);
        _isPressingMovingPad = MoveInput.Length() > input_threshold;
        return true;
    }

    /// <summary>Behind a window nobody walks.</summary>
    private Vector2 ReadKeys() =>
        IsEnableInput && Global.UIManager.IsWorldInFront ? new Vector2(Input.GetAxis(HorizontalAxis), Input.GetAxis(VerticalAxis)) : Vector2.Zero;

    /// <summary>The direction on the ground that the input means as the camera looks.</summary>
    public static Vector3 Onwards(Vector2 input)
    {
        if (Game?.CameraMan.Live()?.CameraTF is not { } camera) return new Vector3(input.X, 0, input.Y);
        return (camera.Forward with { Y = 0 }).Unit() * input.Y + (camera.Right with { Y = 0 }).Unit() * input.X;
    }
}
