/*
 * Tracks the living friends inside the trigger and reports their coming and going to the server,
 * taking in new ones only while the own player lies dead. OnTriggerEnter fills the list;
 * OnTriggerExit and the check in OnLateFrame both take helpers out through Leave.
 */
namespace Game;

/// <summary>The place around a fallen player at which companions can help. The client of who lies there tells the server who steps up.</summary>
public partial class ReviveCollider : Component, ITriggerListener
{
    private readonly List<Commander> _enteredCommander = [];
    private Commander? _ownerCharacter;

    public Commander? OwnerCharacter => _ownerCharacter.Live();

    private bool IsOwnPlayerDead => OwnerCharacter is { Battle.IsDeathState: true } owner && owner.IsMyPlayerCommander();

    private static DungeonNetworkManager? Network => Level.Instance.Live()?.GetNetworkMgr<DungeonNetworkManager>();

    public void OnTriggerEnter(Collider other)
    {
        if (!IsOwnPlayerDead || FindFriend(other) is not { Battle.IsDeathState: false } helper) return;
        _enteredCommander.Add(helper);
        Network?.RevivalEnter(helper, OwnerCharacter!.NetworkSceneId);
    }

    public void OnTriggerExit(Collider other)
    {
        if (IsOwnPlayerDead && FindFriend(other) is { } helper) Leave(helper);
    }

    protected override void OnEnabled()
    {
        if (_ownerCharacter == null) _ownerCharacter = Transform.Root.GetComponentInChildren<Commander>();
        _enteredCommander.Clear();
    }

    /// <summary>Who falls here helps nobody any more.</summary>
    protected override void OnLateFrame()
    {
        // Runs backwards because Leave removes the entry from the list being walked.
        for (var i = _enteredCommander.Count - 1; i >= 0; i--)
            if (_enteredCommander[i] is var helper && (!helper || helper.Battle.IsDeathState)) Leave(helper);
    }

    private void Leave(Commander helper)
    {
        // Removal comes first, so a helper that no longer exists leaves the list although no
        // message is sent for it.
        _enteredCommander.Remove(helper);
        if (helper && OwnerCharacter is { } owner) Network?.RevivalLeave(helper, owner.NetworkSceneId);
    }

    /// <summary>
    /// The collider may sit on a child of the character, hence the search through its parents;
    /// anything off the Friend layer gives null.
    /// </summary>
    private static Commander? FindFriend(Collider other) =>
        other.Owner.Layer == (int)eObjectLayer.Friend ? other.GetComponentInParent<Commander>() : null;
}
