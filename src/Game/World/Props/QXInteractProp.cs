/*
 * Runs a usable prop from the offer on screen to its opened or vanished end. Trigger contacts of
 * the QXInteractCollider lead to Offer, which shows the button; OnInteract then asks the channel,
 * and on success Use applies the result through OnSetStateInteract. That method marks the prop as
 * taken, starts the opening, and releases the own character if somebody else was first. OnUpdate
 * carries the opening to its end, and Withdraw takes the button back when the prop is disabled or
 * no longer usable.
 */
using System.Numerics;
using MultiGame;
using TBL.PropTable;
using TBL.Reaction;

namespace Game;

/// <summary>A thing that the player can use: a chest, a lever, a stone to dig for.</summary>
public partial class QXInteractProp : QXProp, IInteract
{
    private const int OthersWereQuicker = 102101;

    /// <summary>Seconds in which one looks into what has been opened, and in which it shrinks away then.</summary>
    private const float StaysOpen = 2.4f, Vanishing = 0.35f;

    private QXInteractCollider? _interactCollider;
    private TownLamp? _lamp;
    private InteractProp? _tblInteract;
    /// <summary>
    /// Stays null when the prop has no reaction or its row is missing; using it then changes no
    /// state and plays no opening.
    /// </summary>
    private ReactionGroup? _tblReaction;
    private eState _state;
    private float remainTime;
    private float time;

    private enum eState
    {
        Idle = 0,
        Open = 1,
        OpenIdle = 2,
    }

    /// <summary>False while the own guild defends a mine: only attackers may touch things then.</summary>
    public static bool IsInteractEnable() => GuildManager.MineWarInfo is not { _isInMineWar: true, _isInAttack: false };

    public override bool OnCreate(IObjectInfo info)
    {
        if (!base.OnCreate(info)) return false;
        if (InteractProp.Map_.TryGetValue(tableIDX, out _tblInteract))
        {
            _interactCollider = GetComponentInChildren<QXInteractCollider>(includeInactive: true);
            _interactCollider.Live()?.Init(this, _tblInteract.InteractRange);
            var reaction = _tblInteract.ReactionID;
            if (reaction >= 1 && !ReactionGroup.Map_.TryGetValue(reaction, out _tblReaction)) Log.Error($"cannot find reaction -{reaction}");
        }
        _anim.Live()?.Play("Idle");
        _lamp = GetComponentInChildren<TownLamp>();
        // Needs the object info, so it comes after the base call. The listener reports only
        // changes, so the first look must be made here.
        LookAtQuests();
        return true;
    }

    /// <summary>Somebody has used it.</summary>
    public bool IsTaken => _propObjectInfo.state == ePropState.Interacted;

    /// <summary>There is nothing left to use.</summary>
    public bool IsUsed => IsTaken || _lamp is { Burns: true };

    public int GetNetworkSceneID() => NetworkSceneId;

    /// <summary>Asks the channel to use the thing.</summary>
    public void OnInteract(int ID) => Use().LeaveRunning();

    private async Task Use()
    {
        // The prop may be gone when the answer arrives, hence the test of this below. A null code
        // opens no message, yet still frees the character.
        var code = await OwnPlayer.Act(this, eObjectActionType.PropInteract);
        if (OwnPlayer.Current is not { } player) return;
        if (this && code == eSERVER_ERROR.SUCCESS)
        {
            // The channel tells the others alone.
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PropInteractState, this, player);
            OnSetStateInteract(player.NetworkSceneId);
        }
        if (code == eSERVER_ERROR.NO_EXIST_TARGET) Global.UIManager.OpenMsgPopup(OthersWereQuicker);
        else if (code is { } refusal and not eSERVER_ERROR.SUCCESS) Global.UIManager.OpenMsgPopup(refusal);
        // Whatever went wrong, the character must not stand bent over the thing for ever.
        player.InteractActionEnd(true);
    }

    /// <summary>Somebody has used the thing.</summary>
    public void OnSetStateInteract(int operatorSceneObjectID)
    {
        // Only a reaction with IsFinishAnim uses the prop up; otherwise it stays Idle and can be
        // used again.
        if (_tblReaction is { IsFinishAnim: true })
        {
            // Set before TellMaps, which reads IsWanted and through it this state.
            _propObjectInfo.state = ePropState.Interacted;
            TellMaps();
            _anim.Live()?.Play("Open");
            (_state, remainTime) = (eState.Open, _anim.Live()?.Find("Open")?.Length is { } seconds ? seconds + (_tblReaction.IsDestroy ? StaysOpen : 0) : 0);
        }
        Respond(toPlayer: OwnPlayer.Current is { } own && own.NetworkSceneId == operatorSceneObjectID);
        // The one who used it is released in Use; here only an own character still busy with this
        // same prop is told and freed.
        if (OwnPlayer.Current is not { } player || player.NetworkSceneId == operatorSceneObjectID || !player.IsInInteraction(NetworkSceneId)) return;
        Global.UIManager.OpenMsgPopup(OthersWereQuicker);
        player.InteractActionEnd(true);
    }

    public override void OnUpdate(float deltaTime)
    {
        ShowSign();
        if (_state != eState.Open) return;
        time += Clock.Delta;
        // A clip of 1 s gives remainTime 1 + 2.4 = 3.4. The model keeps full size until 3.05 s,
        // has half at 3.225 s, and never goes below 0.01.
        if (_tblReaction is { IsDestroy: true } && _avObject) _avObject.Transform.LocalScale = new Vector3(Math.Clamp((remainTime - time) / Vanishing, 0.01f, 1));
        if (time < remainTime) return;
        if (_tblReaction is { IsDestroy: true }) Global.ObjectManager.Destroy(this, false);
        else _anim.Live()?.Play("Open_Idle");
        _state = eState.OpenIdle;
    }

    /// <summary>The player has come near.</summary>
    public void OnInteractTriggerEnter(Collider other)
    {
        if (IsOffered(other) && !OwnPlayer.Current!.IsOnState(QXComponent.InteractState)) Offer();
    }

    public void OnInteractTriggerStay(Collider other)
    {
        if (Actions is not { } actions) return;
        // The button is free when hidden or not offering anything. A prop wanted by a quest may
        // also take it from a character no quest asks for, but not from another prop.
        var isFree = !actions.Owner.Active || !actions.IsShowInteractButton() || IsWanted && actions.InteractObject is NonPlayer { IsAskedFor: false };
        if (isFree && IsOffered(other)) Offer();
    }

    public void OnInteractTriggerExit(Collider other)
    {
        if (Actions is { } actions && actions.Owner.Active && OwnPlayer.IsBody(other)) actions.InteractTriggerExit(this);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Global.EventTriggerManager?.DetachListener(_questListener, QXEventTriggerType.QuestInfoChange);
        Withdraw();
    }

    private void Withdraw()
    {
        // Hides the button only if it shows this prop, so that another's offer survives.
        if (Actions is { } actions && ReferenceEquals(actions.InteractObject, this)) actions.Hide();
    }

    /// <summary>
    /// Looked up anew each time and null while the widget is missing, so callers must allow for
    /// that.
    /// </summary>
    private static UIActionControlWidget? Actions => Global.UIManager?.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl);

    /// <summary>
    /// The body test comes first, because Current is read without a null check after it.
    /// </summary>
    private bool IsOffered(Collider other) =>
        OwnPlayer.IsBody(other) && IsInteractEnable() && IsUsable && !OwnPlayer.Current!.Battle.IsDeathState;

    /// <summary>Lets the player use it now.</summary>
    public void Offer() => Actions?.ShowInteract(this, _tblInteract?.ReactionID ?? 0);
}
