using System.Numerics;
using DB;
using Engine.Dialogue;
using Engine.Tweens;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>
/// A conversation: two faces, who speaks, and lines that write themselves. The page over the world is hidden and the own character
/// stands still until it ends.
/// </summary>
public sealed partial class UIConversationBox : UIWidget
{
    private const float MoveSeconds = 0.35f;

    /// <summary>Whoever is still striking has not heard a word.</summary>
    private const float SecondsToListen = 0.6f;

    public QXSayDialog sayDialog = null!;

    /// <summary>Of who listens.</summary>
    public Color dimmedColor = new(0.5f, 0.5f, 0.5f);

    [Authored] private Image _imgLeftChar = null!;
    [Authored] private Image _imgRightChar = null!;
    [Authored] private SceneObject _skipBtn = null!;

    private Action? _dele;
    private DialogueScript? _script;

    /// <summary>The page is hidden and the character stands still for this conversation.</summary>
    private bool _holdsPlayer;
    private float _shownFor;

    private static UIBaseBattlePage? Page => Global.UIManager?.hud;

    /// <summary>Lets the conversation of a group run; the callback comes once, when it ends or is skipped.</summary>
    public void Init(int group, Action? dele)
    {
        _dele = dele;
        if (ConversationScript.Make(group) is { } script) Run(script, group);
        else StartConversation($"Conversation_{group:D8}");
        if (OpenState == EUIOpenState.None) return;
        // Who has nothing to read must be able to leave.
        _skipBtn.Show(_script is not { IsRunning: true } || !Global.TutorialManager.IsNonSkipableTutorialPlaying());
    }

    /// <summary>Runs a script that was written by hand.</summary>
    public void StartConversation(string name)
    {
        var asset = UIManager.LoadAsset<SceneObject>($"UI_New/Conversation/{name}", isBuiltIn: false);
        Run(asset?.Copy().GetComponentInChildren<DialogueScript>());
    }

    /// <summary>Somebody else speaks.</summary>
    public void SetCharacter(QXCharacterOption characterOption)
    {
        if (FindPortraitImage(characterOption.positionType) is { } speaking)
        {
            var other = speaking == _imgLeftChar ? _imgRightChar : _imgLeftChar;
            TweenColor.Begin(speaking.Owner, MoveSeconds, Color.White, keepsAlpha: true);
            if (other) TweenColor.Begin(other.Owner, MoveSeconds, dimmedColor, keepsAlpha: true);
            if (characterOption.move && speaking.Sprite != characterOption.portrait) SlideIn(speaking, characterOption.positionType);
            speaking.Sprite = characterOption.portrait;
            speaking.Owner.SetActive(speaking.Sprite != null);
            if (characterOption.isPlayer) _ownImage = speaking;
            else if (_ownImage == speaking) _ownImage = null;
        }
        if (sayDialog) sayDialog.NameText = characterOption.isPlayer ? Engine.Text.Markup.Plain(RecordHost.Player.name) : NameOf(characterOption.characterNameId);
    }

    private static string NameOf(int id)
    {
        var name = Engine.Text.Markup.Plain(TextExtension.GetText(id));
        return Speakers.NoteOf(id) is { Length: > 0 } note ? $"{name}  <color=quiet>{note}</color>" : name;
    }

    public Image? FindPortraitImage(PortraitPositionType position) => position switch
    {
        PortraitPositionType.Left => _imgLeftChar.Live(),
        PortraitPositionType.Right => _imgRightChar.Live(),
        _ => null,
    };

    public void OnComplete() => End();

    /// <summary>Ends the conversation early, where the tutorial allows it.</summary>
    public void OnSkip()
    {
        if (_skipBtn == null || _skipBtn.ActiveSelf) End();
    }

    public void OnTap()
    {
        sayDialog.Tap();
    }

    public override void OnUpdate(float deltaTime)
    {
        StepOn(deltaTime);
        PlaceGuardian();
        _shownFor += deltaTime;
        if (Global.UIManager.IsAsking || PowerSaving.PowerSavingMode) return;
        // F has begun the talk, and goes on with it.
        if (Input.WentDown(Key.Space) && _shownFor > SecondsToListen || Input.WentDown(Key.Return) || Input.WentDown(Key.F)) OnTap();
    }

    /// <summary>Others may close the box, too, also to let the next conversation begin.</summary>
    protected override void OnCloseComplete()
    {
        ReleasePlayer();
        base.OnCloseComplete();
    }

    protected override void OnDestroyed()
    {
        ReleasePlayer();
        LeaveStudio();
    }

    /// <param name="group">0 for a script that was written by hand.</param>
    private void Run(DialogueScript? script, int group = 0)
    {
        _script = script;
        _holdsPlayer = true;
        StopFighting();
        FacePartner(group);
        Global.UIManager.CloseAllMsgPopups(true);
        Page.Live()?.ForceHide();
        if (script == null) return;
        script.Transform.Root.SetParent(Transform, keepWorld: false);
        if (script.Owner.GetComponentsInChildren<QXCharacter>().Any(static speaker => speaker.IsPlayer)) DrawOwnFace();
        script.Ended.Add(OnComplete);
        script.Run(ConversationScript.StartBlock);
    }

    private void End()
    {
        if (OpenState == EUIOpenState.None) return;
        OnClose(true);
        var dele = _dele;
        _dele = null;
        dele?.Invoke();
    }

    private void ReleasePlayer()
    {
        if (!_holdsPlayer) return;
        _holdsPlayer = false;
        LeavePartner();
        Page.Live()?.RestoreFromForceHidden();
    }

    private static void SlideIn(Image face, PortraitPositionType side)
    {
        var (from, to) = side == PortraitPositionType.Right ? (new Vector3(20, 0, 0), new Vector3(-520, 0, 0)) : (new Vector3(-300, 0, 0), Vector3.Zero);
        face.Transform.LocalPosition = from;
        TweenPosition.Begin(face.Owner, MoveSeconds, to);
        face.Color = face.Color.WithAlpha(0);
        TweenAlpha.Begin(face.Owner, MoveSeconds, 1);
    }

    /// <summary>Who fights by himself, or has his finger on a button, would tell the monsters that nobody listens.</summary>
    private static void StopFighting()
    {
        if (OwnPlayer.Current is not { } player) return;
        player.Battle.StopAttack(forceExit: false);
        if (player.PlayerController.Live() is not { } controller) return;
        controller.OnReleaseAttackAButton();
        controller.OnReleaseAllSkillButtons(releaseButton: true);
    }
}
