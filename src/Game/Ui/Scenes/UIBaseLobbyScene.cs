using Engine.Text;
using MultiGame;

namespace Game;

/// <summary>
/// Base of the screens in which a party gathers; the party's manager tells them what happens in its room. Whoever closes the screen leaves
/// the party, unless it goes out to play.
/// </summary>
public abstract partial class UIBaseLobbyScene : UIScene
{
    private const int HasLeft = 2000200, FreePlacesQuestion = 2000003;

    public abstract void InvitePartyResult(object[] evt);

    public abstract void OnInviteWaitingSlot(object[] evt);

    public virtual void OnQuickMatchingMode() { }

    /// <summary>The room's information changed.</summary>
    public virtual void OnUpdateUI() { }

    public virtual void OnChangeLeader() { }

    public virtual void OnJoin(NetCharacter peerInfo) { }

    public virtual void OnLeave(int network) { }

    public virtual void OnGameStart() { }

    public override void OnExitPage(string nextpagepath)
    {
        Global.UIManager.GetCameraStick();
        base.OnExitPage(nextpagepath);
    }

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        OnUpdateUI();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Global.UIManager.ReleaseCameraStick();
        OnEnterPage(null);
        Listen(true);
    }

    protected override void OnCloseComplete()
    {
        OnExitPage("");
        base.OnCloseComplete();
    }

    protected override void OnDestroyed()
    {
        if (Global.EventTriggerManager is not null) Listen(false);
        Global.PartyManager?.OnLobbyClosed();
        base.OnDestroyed();
    }

    protected static void TellWhoLeft(NetCharacter? member)
    {
        if (member is NetPlayer { is_bot: false } gone) Global.UIManager.OpenMsgPopup(HasLeft, null, null, Markup.Plain(gone.name));
    }

    /// <summary>With places left, the leader is asked whether nobody else comes along.</summary>
    protected static void SetOut(int places, Action begin)
    {
        var missing = places - Global.PartyManager.GetPartyCount();
        if (missing < 1) begin();
        else Global.UIManager.OpenMsgPopup(FreePlacesQuestion, null, begin, missing);
    }

    private void Listen(bool on)
    {
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.InvitePartyWaiting, OnInviteWaitingSlot);
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.InvitePartyResult, InvitePartyResult);
    }
}
