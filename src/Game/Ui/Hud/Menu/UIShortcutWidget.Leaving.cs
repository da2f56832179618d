namespace Game;

// The way out of the places that one leaves as a whole.
public partial class UIShortcutWidget
{
    /// <summary>Asks whether to leave this place, in the words of the world.</summary>
    public void SetReturnTownPopup() => Ingame.World.AskToLeave(this);

    /// <summary>Takes the character back to where it was before this place.</summary>
    public void OnExit() => Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();

    /// <summary>A button leads out.</summary>
    internal bool HasExit => Array.IndexOf(Entries, Exit) >= 0;

    /// <summary>Who agrees leaves, unless there is more to do. What covers the place, above all its results, covers the question, too.</summary>
    internal void Ask(int question, Action? onYes = null) => Screens.RegistMsgPopupCloseWhenUIHide(Screens.OpenMsgPopup(question, null, onYes ?? OnExit));
}
