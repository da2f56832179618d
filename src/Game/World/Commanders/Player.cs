using MultiGame;

namespace Game;

/// <summary>The character of a player: the own one or another's.</summary>
public partial class Player : Commander
{
    // The guardian that the player has equipped; 0 for none.
    private int _guardianID;
    private int _guardianLevel;
    private byte[] _guardianEnchantLevels = [];

    /// <summary>Whose active skill was used last.</summary>
    private int _lastGuardianID;

    /// <summary>Hidden by command, until the command is taken back.</summary>
    private bool _forceHide;

    public NetPlayer? NetInfo => _peerInfo as NetPlayer;

    /// <summary>The guardian that walks beside the player, or none.</summary>
    public Guardian? Guardian { get; private set; }

    /// <summary>What the guardian's running skill gives.</summary>
    public BuffInfo? GuardianBuff { get; private set; }

    /// <summary>The titles in force; other players have none here.</summary>
    public List<TitleInfo> TitleInfos { get; } = [];

    public override ActorObject? GetActorObject() => TransformActor.Live() ?? _actorObject;

    public override bool GetTransformState() => TransformActor != null;

    public override void SetAuthority(bool isAuthority)
    {
        base.SetAuthority(isAuthority);
        if (TransformActor.Live()?._animationModule.Live() is { } animation) animation.HasAuthority = isAuthority;
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (!CommanderController) StepOnGround();
        if (IsMyPlayerCommander()) LookForPeace();
    }

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        UpdateTitleExpire();
        if (_forceHide) UpdateForceHide();
    }

    public override void Destroy()
    {
        if (GetTransformState())
        {
            DestroyTransformActor();
            if (IsMyPlayerCommander()) SetFuryHDRCamera(false);
        }
        RemoveGuardianBuff();
        ReleaseGuardian();
        Global.EventTriggerManager.DetachListener(OnUpdateTitle, QXEventTriggerType.TitleChange);
        RemoveMarks();
        OnAnimationMove -= AnimatorMove;
        Global.EventTriggerManager.DetachListener(OnChangeEnvironmentSetting, QXEventTriggerType.ChangeEnvironmentOption);
        base.Destroy();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        OnAnimationMove += AnimatorMove;
    }
}
