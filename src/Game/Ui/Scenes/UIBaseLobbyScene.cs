using MultiGame;

namespace Game;

/// <summary>
/// Base of the screens in which a party gathers; the party's manager tells them what happens in its room. Whoever closes the screen leaves
/// the party, unless it goes out to play.
/// </summary>
public abstract partial class UIBaseLobbyScene : UIScene
{
    public abstract void InvitePartyResult(object[] evt);

    public abstract void OnInviteWaitingSlot(object[] evt);

    public virtual void OnQuickMatchingMode() { }

    /// <summary>The room's information changed.</summary>
    public virtual void OnUpdateUI() { }

    public virtual void OnChangeLeader() { }

    public virtual void OnJoin(NetCharacter peerInfo) { }

    public virtual void OnLeave(int network) { }

    public virtual void OnGameStart() { }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        OnEnterPage(null);
        Listen(true);
    }

    protected override void OnDestroyed()
    {
        if (Global.EventTriggerManager is not null) Listen(false);
        Global.PartyManager?.OnLobbyClosed();
        base.OnDestroyed();
    }

    private void Listen(bool on)
    {
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.InvitePartyWaiting, OnInviteWaitingSlot);
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.InvitePartyResult, InvitePartyResult);
    }
}
